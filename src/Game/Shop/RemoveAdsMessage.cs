using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Shop;

/// <summary>The offer to remove ads may have come or gone.</summary>
public sealed record RemoveAdsMessage : UIMessage<RemoveAdsMessage>
{
    public static RemoveAdsMessage Default { get; } = new();
}
