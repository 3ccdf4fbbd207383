/*
 * Builds the bundle cards: one with two goods, and one with a changing number of them. Double and
 * BuildMultiple lay the ground first, put goods and a button over it, and leave the rest to
 * Finish, which sets title, timer, colours and gleam, adds the controller to the card's root and
 * ties the button to StartPurchase. The multiple card grows with its goods, so its texts, goods
 * and button hang on layers pinned to its upper or lower edge.
 */
using Vantrel.Content.Effects;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Shop.Cards;

namespace Vantrel.Content.Shop.Cards;

/// <summary>The large cards, framed in blue, gold or pink.</summary>
public static class PackCards
{
    private const float Head = 100;
    private const float MultiHeight = 480;
    private const float GoodsRow = 172;
    private const float GoodsLeft = 334;
    private const float GoodsWidth = 630;

    /// <summary>
    /// An item is 118 wide and 118 * 1.2 = 141.6 high, which fits the grid's cell height of 172 -
    /// 10 = 162.
    /// </summary>
    private static readonly Template _goodsItem = new("Goods", root => root.AsGoods(118).Add(new StateImage
    {
        BasicSprite = Patch(Tone.Blue),
        AdvancedSprite = Patch(Tone.Gold),
        SpecialSprite = Patch(Tone.Pink),
        Alpha = 0.24f,
    }));

    /// <summary>The offer card below a dialog's panel, 920 x 280. The dialog's view gives it a bundle, or destroys it.</summary>
    public static UltraBundleController EmbeddedCard(this Node parent, float x, float y, string? scene = null) =>
        Double(parent.Part("BundleCard", x, y).AsCard(280, 920), head: 80)
            .With(card => card.Scene = scene)
            .With(card => card.SetState(StateImage.State.Advance));

    /// <summary>A bundle card as wide as the panel, between the panel and the banner. It stays hidden until it is given a bundle.</summary>
    public static BasicBundleController AddCard(this Dialog dialog, string scene) =>
        dialog.Panel.EmbeddedCard(540, dialog.Bottom + 182, scene).Hidden().With(card => card.Node.GetBelow<Button>()!.Named("BuyBundle"));

    internal static void BuildDouble(Node root) => Double(root.AsCard(348), Head).Node.Add(new UltraAnimator());

    /// <summary>
    /// Sizes the parts as shares of the card, because it serves both the 1010 x 348 list card and
    /// the 920 x 280 offer card. The root needs its size before the call. Goods are 0.7 of the
    /// sheet's height wide and 1.2 times as high as wide, so they take 0.84 of that height.
    /// </summary>
    private static UltraBundleController Double(Node root, float head)
    {
        var (width, height) = (root.Rect().Size.X, root.Rect().Size.Y);
        var sheet = height - head - PanelShape.Border - PanelShape.LowerEdge;
        var middle = head + sheet / 2;
        var size = sheet * 0.7f;
        var ground = Ground(root, head);
        root.Plus(width * 0.31f, middle, Tone.Violet, sheet * 0.42f);
        var first = root.Goods(width * 0.175f, middle, size);
        var second = root.Goods(width * 0.445f, middle, size);
        var card = new UltraBundleController
        {
            FirstGoodsIcon = first.GetBelow<Image>()!,
            FirstGoodsAmount = first.GetBelow<Text>()!,
            SecondGoodsIcon = second.GetBelow<Image>()!,
            SecondGoodsAmount = second.GetBelow<Text>()!,
        };
        Finish(card, ground, root, root.BuyButton(width * 0.77f, middle, width * 0.34f), head);
        return card;
    }

    internal static void BuildMultiple(Node root)
    {
        var ground = Ground(root.AsCard(MultiHeight), Head);
        root.Halo(184, 262, 210, 210, Tone.Gold.Top.WithAlpha(0.55f));
        var box = root.Icon("Icons/Pack/Blue", 184, 262, 256);
        var top = Pinned(root, "Top", 1);
        var bottom = Pinned(root, "Bottom", 0);
        var goods = top.Part("Goods", GoodsLeft + GoodsWidth / 2, Head + 20 + GoodsRow, GoodsWidth, 2 * GoodsRow);
        // GoodsGrid remembers the card's height of 480 when it is constructed, so AsCard has to
        // come before. Five goods make two rows and a card of 480 + 172 = 652; up to four stay in
        // the upper row of this area.
        goods.Add(new GoodsGrid(root.Rect(), goods.Add(new GridLayout { Alignment = new(0.5f, 1), Spacing = new(10) }), GoodsRow));
        var card = new UltraBundleMultiController { GoodsParent = goods, GoodsItem = _goodsItem, IconImage = box };
        Finish(card, ground, top, bottom.BuyButton(GoodsLeft + GoodsWidth / 2, 362, 572), Head);
        card.TagText = bottom.Tag("", 184, 392, 250, 58, Tone.Red).Text;
        card.TagText.Node.Parent!.LocalAngles = new Vector3(0, 0, 5);
        root.Add(new UltraAnimator());
    }

    private static CardShape Patch(Tone tone) => new(tone, 30);

    /// <summary>A layer that stays with the card's upper or lower edge when the card grows.</summary>
    private static Node Pinned(Node root, string name, float edge)
    {
        var layer = root.Overlay(name).Rect();
        // Pivot and anchor get the same point, so a zero offset lays the layer's edge on the
        // card's. The buy button, 480 - 362 = 118 above the lower edge, keeps that distance when
        // the card grows.
        layer.AnchorAt(layer.Pivot = new Vector2(0.5f, edge));
        layer.AnchoredPosition = Vector2.Zero;
        return layer.Node;
    }

    private static StateImage Ground(Node root, float head)
    {
        PanelShape Frame(Tone tone) => new(tone, head, 56, Gleams: false);
        var ground = root.Overlay("Ground").Add(new StateImage
        {
            BasicSprite = Frame(Tone.Blue),
            AdvancedSprite = Frame(Tone.Gold),
            SpecialSprite = Frame(Tone.Pink),
        });
        ground.Rect.Stretch();
        return ground;
    }

    private static void Finish(UltraCard card, StateImage ground, Node top, KitButton buy, float head)
    {
        var width = top.Rect().Size.X;
        card.BasicBorderColor = Tone.Blue.Line;
        card.AdvancedBorderColor = Tone.Gold.Line;
        card.SpecialBorderColor = Tone.Pink.Line;
        // On a list card the title may reach 48 + 1010 - 440 = 618, and the timer's pill begins at
        // 828 - 284 / 2 = 686, so the two stay apart.
        card.TitleText = top.Label<GlyphtexOGUIEntrance>("", 48, head * 0.52f, head * 0.6f).Left().Within(width - 440).Named("Title");
        card.TimerText = top.Countdown(width - 182, head * 0.51f);
        card.RootStateImage = ground;
        card.ButtonText = buy.Caption;
        card.ForegroundObject = Gleam(ground.Node);
        // The controller goes on the ground's parent, the card's root, because top may be just a
        // pinned layer.
        buy.OnClick(ground.Node.Parent!.Add(card).StartPurchase);
    }

    private static Node Gleam(Node ground)
    {
        var window = ground.Overlay("Gleam").Add(new Group()).Node;
        window.Rect().Stretch(new Edges(20, 6, 20, 20));
        window.Add<Clip>();
        window.AddEffect("Effects/CardGleam", unscaled: true);
        return window.Hidden();
    }
}
