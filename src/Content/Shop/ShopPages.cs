using Vantrel.Content.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Markets;

namespace Vantrel.Content.Shop;

/// <summary>The two shops that are opened by route: the whole page, and the small store.</summary>
internal static class ShopPages
{
    /// <summary>Shrinks the list, because the store's sheet is a little narrower than the screen that the cards were made for.</summary>
    private const float StoreListScale = 0.9f;

    /// <summary>
    /// The height of the room below the page that is kept for the banner. The list extends into it, and is seen there where no banner shows.
    /// </summary>
    private const float Overhang = 260;

    public static void Register()
    {
        Assets.RegisterTemplate("Views/MarketPage", BuildPage);
        Assets.RegisterTemplate("Views/Store", BuildStore);
    }

    private static void BuildPage(Node root)
    {
        root.AsScreen().Overlay("Blocker").Add<Blocker>();
        var panel = root.Overlay("Panel").Rect();
        panel.AnchorAt(panel.Pivot = new Vector2(0.5f, 1));
        var list = MarketTab.Stall(panel.Node, out var head, Overhang);
        var page = root.Add(new MarketPageController
        {
            BundleList = ShopAssets.PageList,
            BundleListForExp10GroupBC = ShopAssets.PageListExp10,
            ListView = list,
            Panel = panel,
            Foot = AddFoot(panel.Node),
        });
        head.GoldCounter(735, 86, clickable: false, solid: true);
        head.CloseButton(990, 86).OnClick(page.Close);
    }

    /// <summary>Adds a bar below the page, behind the banner, so that the list ends at a visible edge.</summary>
    private static Node AddFoot(Node panel)
    {
        var foot = panel.Image(new CardShape(Tone.Violet, Radius: 0, Outline: Painting.Outline), 0, 0, 1080, Overhang).Named("Foot").Rect;
        foot.AnchorAt(new Vector2(0.5f, 0));
        foot.Pivot = new Vector2(0.5f, 1);
        foot.AnchoredPosition = Vector2.Zero;
        return foot.Node.Add<Blocker>().Node;
    }

    private static void BuildStore(Node root)
    {
        var dialog = root.Dialog("Shop", height: 1510, top: 210, width: 1020);
        var window = dialog.Panel.Part("Offers", 540, 922, 1080, 1160 / StoreListScale);
        window.LocalScale = new Vector3(StoreListScale, StoreListScale, 1);
        var store = root.Add(new StoreController { Panel = dialog.Panel, ListView = window.ShopList(default, new Edges(0, 36, 0, 36)) });
        var rule = new CardShape(Tone.Cream with { Top = Tone.Cream.Edge, Bottom = Tone.Cream.Edge }, 0);
        dialog.Panel.Image(rule, 540, 1504, 972, 6).Named("Rule");
        dialog.Panel.Button("More offers", 540, 1590, Tone.Blue, 560, 124).OnClick(store.GoShopDialog);
        dialog.CloseButton(store.Close);
        root.AddGold();
    }
}
