using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Shop;

/// <summary>Asks the shop tab to unfold its full list.</summary>
public sealed record ExpandShopMessage : UIMessage<ExpandShopMessage>
{
    public static ExpandShopMessage Instance { get; } = new();
}
