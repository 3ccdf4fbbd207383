using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Shop;

namespace Vantrel.Game.Screens.HomePage;

/// <summary>The gold counter. Where it can be tapped, it leads to the shop page.</summary>
public sealed class GoldColumn : Controller
{
    public required Text AmountText { get; set; }

    public bool Clickable { get; set; } = true;

    public Node? AddButton { get; set; }

    protected override void OnCreate() => AddButton?.SetActive(Clickable);

    protected override IDisposable AddHandler() => ReactStore.Store.Instance.Player.Gold.Count.SubscribeToText(AmountText);

    public void GoMarket()
    {
        if (Clickable)
            SwitchMarketMessage.Instance.Publish();
    }
}
