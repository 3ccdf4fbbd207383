using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Shop;

/// <summary>Asks the home screen to switch to its shop tab.</summary>
public sealed record SwitchMarketMessage : UIMessage<SwitchMarketMessage>
{
    public static SwitchMarketMessage Instance { get; } = new();
}
