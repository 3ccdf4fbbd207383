namespace Vantrel.Game.Core.Messages;

/// <summary>A rewarded ad was watched to its end.</summary>
public sealed record AdvertiseCompletedMessage : UIMessage<AdvertiseCompletedMessage>;
