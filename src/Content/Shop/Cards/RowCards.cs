/*
 * Builds three low cards for the shop's list: goods for sale, the daily coins and a rewarded
 * video. Row sets the root's size and makes the ground and the icon, so it comes first; then the
 * button and the texts are handed to a controller, one of whose methods the button runs. The two
 * gift cards share Captions and NextCardTimer, which lays a timer, hidden at first, over the
 * button.
 */
using Vantrel.Game.Shop.Cards;

namespace Vantrel.Content.Shop.Cards;

/// <summary>The low cards: one heap of gold or one prop, and the two gifts of the day.</summary>
internal static class RowCards
{
    private const float Height = 170;
    private const float Middle = 79;
    private const float TextLeft = 200;
    private const float ButtonX = 838;
    private const float ButtonWidth = 288;

    public static void BuildSingle(Node root)
    {
        var icon = Row(root);
        var buy = root.BuyButton(ButtonX, Middle, ButtonWidth);
        // The amount may run from 200 to 670, which ends 24 before the button's left edge at 838 -
        // 288 / 2 = 694.
        var amount = root.Plain("", TextLeft, Middle, 54, Palette.Ink).Left().Within(470);
        buy.OnClick(root.Add(new SingleGoodsController { Icon = icon, AmountText = amount, ButtonText = buy.Caption }).StartPurchase);
    }

    public static void BuildDaily(Node root)
    {
        var icon = Row(root);
        var take = root.Button("Free", ButtonX, Middle, Tone.Green, ButtonWidth, 112);
        var card = new DailyFreeGoldController
        {
            Icon = icon,
            AmountText = Captions(root, "Daily coins"),
            TimerText = NextCardTimer(root),
            Button = take.Node,
        };
        take.OnClick(root.Add(card).StartPurchase);
    }

    public static void BuildVideo(Node root)
    {
        var icon = Row(root);
        var watch = root.Button(null, ButtonX, Middle, Tone.Blue, ButtonWidth, 112).Named("Watch")
            .WithIcon("Video", 62).WithCaption("Watch", 46);
        // The initializer runs in written order, so the loading cover is made after the captions,
        // the button and the timer and lies over them, and the toast lies over the cover.
        watch.Costly().OnClick(root.Add(new ADBundleController
        {
            Icon = icon,
            AmountText = Captions(root, "Bonus coins"),
            TimerText = NextCardTimer(root),
            Button = watch.Node,
            BadgeText = watch.Face.Badge("1", ButtonWidth - 8, 6, 34).Text,
            AdLoading = LoadingCover(root),
            AdToast = root.Toast(DialogParts.NoRewardText, CardParts.Width / 2, Height / 2),
        }).ExecuteFree);
    }

    private static Image Row(Node root)
    {
        root.AsCard(Height).Card(CardParts.Width / 2, Height / 2, CardParts.Width, Height);
        return root.Icon("GoldCoins", 102, Middle - 2, 138);
    }

    /// <summary>
    /// Returns just the amount for the controller to fill, since the title stays as written.
    /// </summary>
    private static Text Captions(Node root, string title)
    {
        root.Plain(title, TextLeft, 54, 50, Palette.Ink).Left();
        return root.Plain("", TextLeft, 112, 38).Left();
    }

    private static Text NextCardTimer(Node root)
    {
        // The plate is 300 x 120 against the button's 288 x 112, so it reaches past the button on
        // all sides. It has to be made after the button to lie over it.
        var timer = root.Inset(ButtonX, Middle, ButtonWidth + 12, 120, InsetShape.Place with { Radius = 36 }).Named("Timer").Hidden().Node;
        timer.Plain("More in", ButtonWidth / 2 + 6, 38, 34);
        return timer.Plain("", ButtonWidth / 2 + 6, 86, 44, Palette.Ink).AsClock();
    }

    private static Node LoadingCover(Node root)
    {
        var cover = root.Image(new CardShape(Tone.Night, 46), CardParts.Width / 2, Height / 2, CardParts.Width, Height)
            .Faded(0.94f).Named("Loading").Node;
        cover.Add<Blocker>();
        cover.TurningRing(330, Height / 2, 96);
        cover.Label("Loading ad...", 410, Height / 2, 48).Left();
        return cover.Hidden();
    }
}
