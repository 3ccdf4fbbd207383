/*
 * Registers and builds the dialogs that each put one offer before the player, and the question
 * whether to give an offer up. The offer builders follow one path: make the dialog, fill its
 * panel, put the offer's controller on the panel, then add a view to the root that holds both and
 * whose Close the X runs. Crowned and RateSticker add ornaments that several of them share, and
 * Layout prepares the places of the goods for a given count.
 */
using Vantrel.Content.Shop.Cards;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Cards;

namespace Vantrel.Content.Shop;

/// <summary>The dialogs that make one offer.</summary>
internal static class OfferDialogs
{
    private const int MostGoods = 7;
    private static readonly Vector2 _goodsArea = new(800, 440);

    public static void Register()
    {
        Assets.RegisterTemplate("Views/ChargingBundleDialog", BuildCharging);
        Assets.RegisterTemplate("Views/ComposeBundleDialog", root => BuildCompose(root, Tone.Pink, "Icons/Pack/Pink"));
        Assets.RegisterTemplate("Views/RecallBundleDialog", root => BuildCompose(root, Tone.Gold, "Icons/Pack/Gold"));
        Assets.RegisterTemplate("Views/RemoveAdBundleDialog", BuildRemoveAds);
        Assets.RegisterTemplate("Views/ChargeConfirm", BuildConfirm);
    }

    private static void BuildCharging(Node root)
    {
        var dialog = root.Dialog("", height: 940, tone: Tone.Blue);
        var panel = dialog.Panel;
        panel.Image(CardParts.Tile, 540, 830, 800, 380).Node.Halo(400, 180, 300, 260, Color.White, 36);
        var goods = panel.Row(540, 830, spacing: 70, "Goods");
        var buy = panel.Button(null, 540, 1240, Tone.Green).Named("Buy").WithIcon("GoldCoins").WithCaption("").Unasked();
        var card = panel.Add(new ChargingBundleController
        {
            Scene = "restricted_pack_pv",
            TitleText = dialog.Title,
            GoodsObjects = [goods.Goods(0, 0, 260), goods.Goods(0, 0, 260)],
            PreferentialRateText = RateSticker(panel, 190, 700),
            TipsText = panel.Plain("", 540, 1084, 48).Within(800),
            CoinImg = buy.Icon.Hidden().Node,
            ButtonText = buy.Caption,
        });
        buy.OnClick(card.StartPurchase);

        // The pack is offered once a day, so its X counts as costly, too.
        dialog.CloseButton(root.Add(new ChargingBundleView { Panel = panel, Controller = card }).Close).Unasked();
        root.AddGold();
    }

    private static void BuildCompose(Node root, Tone tone, string box)
    {
        var dialog = root.Dialog("", height: 1010, top: 600, tone: tone);
        var panel = Crowned(dialog, box);
        panel.Image(CardParts.Tile, 540, 994, _goodsArea.X, _goodsArea.Y);
        var buy = panel.BuyButton(540, 1440, 660, 170);
        // Range takes a count, so MostGoods - 1 gives six layouts. They end at MostGoods only
        // while FewestGoods is 2, so the two have to change together.
        var card = panel.Add(new ComposeBundleController
        {
            Scene = "combo_pack_pv",
            TitleText = dialog.Title,
            TimerText = panel.Countdown(552, 1280),
            GoodsParent = panel.Part("Goods", 540, 990),
            ComposePrefabs = [.. Enumerable.Range(ComposeBundleController.FewestGoods, MostGoods - 1).Select(Layout)],
            PreferentialRateText = RateSticker(panel, 145, 1270),
            ButtonText = buy.Caption,
        });
        buy.OnClick(card.StartPurchase);
        dialog.CloseButton(root.Add(new ComposeBundleView { Panel = panel, Controller = card }).Close);
    }

    /// <summary>Up to three goods stand in one row; more in two, the longer one below.</summary>
    private static Template Layout(int count) => new($"Layout{count}", root =>
    {
        // Seven goods give rows of 3 and 4, five give 2 and 3. The last row is never the shorter
        // one, so the step can be taken from it.
        int[] rows = count > 3 ? [count / 2, count - count / 2] : [count];
        var size = count switch { 2 => 250, 3 => 200, _ => 152 };
        // The second term decides just for four goods: two rows of 2 stand 750 / 2.7 = 278 apart
        // instead of 375. Five goods get 750 / 3 = 250, so the lower row stands at 150, 400 and
        // 650.
        var step = (_goodsArea.X - 50) / Math.Max(rows[^1], rows.Length + 0.7f);
        root.Sized(_goodsArea.X, _goodsArea.Y);
        foreach (var (row, length) in rows.Index())
        {
            // Rows lie evenly about the middle: two stand at 220 - 102 = 118 and at 322. The
            // distance of 204 leaves room for goods that are 152 * 1.2 = 182.4 high.
            var y = _goodsArea.Y / 2 + (row - (rows.Length - 1) / 2f) * 204;
            for (var place = 0; place < length; place++)
                root.Goods(_goodsArea.X / 2 + (place - (length - 1) / 2f) * step, y, size);
        }
    });

    /// <summary>Lets a picture rise from behind the dialog's head, in turning rays.</summary>
    private static Node Crowned(Dialog dialog, string icon)
    {
        var crown = dialog.Panel.Overlay("Crown");
        // The crown must be the panel's first child to lie behind the head. The icon's lower edge,
        // at Top - 150 + 200, is 50 below the dialog's top and so covered.
        crown.SetAsFirstSibling();
        crown.Rays(540, dialog.Top - 110, 1000).Faded(0.7f);
        crown.Icon(icon, 540, dialog.Top - 150, 400);
        return dialog.Panel;
    }

    private static Text RateSticker(Node panel, float x, float y)
    {
        const float Size = 230;
        var sticker = panel.Sticker("", x, y, Size);
        // Moves the rate off the centre to make room for the fixed word below it.
        sticker.Text.Rect.Offset = new Vector2(0, 20);
        sticker.Node.Label("value", Size / 2, Size / 2 + 38, 36, Tone.Red);
        return sticker.Text;
    }

    private static void BuildRemoveAds(Node root)
    {
        var dialog = root.Dialog(AdsPackCard.Title, height: 850, top: 640, width: 980);
        var panel = Crowned(dialog, "NoAds");
        panel.Plain("No banners, no ads between levels!", 540, 840, 46);
        var card = AdsPackCard.AddOffers(panel, y: 1106, offerWidth: 430, panel.Countdown(552, 1378));
        card.Scene = "ads_pv";
        var view = root.Add(new RemoveADBundleController { Panel = panel, Controller = card, RemoveAdId = "60", RemoveADBundleId = "55" });
        // The X needs view.Close, so CloseObjects can be filled only once the view exists. The X
        // starts hidden and is left to the view.
        view.CloseObjects = [dialog.CloseButton(view.Close).Hidden().Node];
    }

    private static void BuildConfirm(Node root)
    {
        var dialog = root.Dialog("Give up this offer?", height: 720);
        var view = root.Add(new ChargeConfirmController { Panel = dialog.Panel });
        dialog.Panel.Icon("Icons/Pack/Gold", 540, 880, 260);
        dialog.Panel.Button("Give up", 335, 1140, Tone.Blue, 370, 150).OnClick(view.Confirm);
        // Confirm stands for giving up, Cancel for keeping. Escape is tied to Cancel, so backing
        // out keeps the offer.
        dialog.Panel.Button("Keep", 745, 1140, Tone.Green, 370, 150).OnClick(view.Cancel).OnEscape();
    }
}
