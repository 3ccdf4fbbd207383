/*
 * Registers one dialog template for each entry of the offer table, at an address that ends in the
 * item's name. Building a template lays out the panel and its buy button first, then adds the view
 * component that receives them, and last attaches the clicks, ad layers and toast that need the
 * view to exist.
 */
using Vantrel.Content.Shop.Cards;
using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Core.State;
using Vantrel.Game.Logic;
using Vantrel.Game.Screens.Playing;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Content.Views.InLevel;

/// <summary>The dialog that offers a prop or booster, in one template for each of the five.</summary>
internal static class PropsDialog
{
    private const float ToastY = 250;

    /// <summary>
    /// The item name both completes the template's address and picks the dialog's icon, so a new
    /// entry needs an icon of that name.
    /// </summary>
    private static readonly (string Item, string Title, string Line)[] _offers =
    [
        (ItemNames.Magnifier, "Magnifier", "Collects a set of three for you."),
        (ItemNames.Agitator, "Shuffle", "Mixes up the pile."),
        (ItemNames.BoxAdder, "Extra Slot", "One more slot for this level."),
        (ItemNames.Magnet, "Saucer", "Beams up sets of items at the start."),
        (ItemNames.Stopwatch, "Stopwatch", $"Adds {StopwatchFunctionManager.ExtraTime} seconds to the clock."),
    ];

    public static void Register()
    {
        foreach (var (item, title, line) in _offers)
            Assets.RegisterTemplate($"Views/PropsNotEnough/{item}", root => Build(root, item, title, line));
    }

    private static void Build(Node root, string item, string title, string line)
    {
        var dialog = root.Dialog(title, height: 1054, top: 360);
        var panel = dialog.Panel;
        var top = dialog.SheetTop;
        panel.Halo(540, top + 186, 290, 290, Tone.Gold.Top, 26);
        panel.Rays(540, top + 186, 440);
        // The view receives this button and its price label as BuyButton and GoldText, so "0" is
        // just the text the label is built with.
        var buy = panel.Button("Buy", 540, top + 562, Tone.Green, height: 176).WithPrice("GoldCoins", "0").Named("BuyForGold");
        var view = root.Add(new PropsNotEnough
        {
            Panel = panel,
            GoldPurchaseCommand = LevelAssets.GoldPurchaseCommand,
            PropsIcon = panel.Icon(item, 540, top + 182, 270),
            BuyCountText = panel.Label("x1", 690, top + 284, 76),
            BuyButton = buy,
            GoldText = buy.Price,
            GoldColum = root.AddGold(),
            Controller = dialog.AddCard(PropsNotEnough.StoreScene),
            PropsList = ShopAssets.PropsList,
            PropsListForExp10GroupBC = ShopAssets.PropsListExp10,
        });
        buy.OnClick(view.OnBuyClick);
        panel.Plain(line, 540, top + 404).Within(810);
        panel.Button("Free", 540, top + 760, Tone.Blue, height: 160).WithIcon("Video").Costly().OnClick(view.OnReviveClick);
        // The toast of the ad layers and the one for missing gold share one height.
        view.AddAdLayers(ToastY);
        view.Toast = root.Toast(DialogParts.NoGoldText, y: ToastY);
        dialog.CloseButton(view.OnCloseClick);
    }
}
