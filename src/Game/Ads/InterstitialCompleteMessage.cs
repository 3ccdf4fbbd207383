using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Ads;

/// <summary>An interstitial was shown to its end. Whoever asked for it waits until the receiver sets the source.</summary>
public sealed record InterstitialCompleteMessage(Completion Source) : UIMessage<InterstitialCompleteMessage>;
