/*
 * Registers three templates, each tied to a private builder that receives the root node and fills
 * it. The sheet and ornaments builders lay a backdrop first and hand part of the work to Add
 * methods on the same root, so what is built later lies above what came before. Positions are
 * fixed numbers: those given to the root are screen positions, while those given to a card, strip
 * or plate count from its own upper left corner. No state is kept between builds.
 */
using Vantrel.Game.Core.Widgets;

namespace Vantrel.Content.Kit;

/// <summary>Every part of the kit on one screen, to judge them together. It also shows how screens are written.</summary>
public static class KitSheet
{
    /// <summary>
    /// The order here is the order of the buttons in the grid of BuildSheet, four to a row.
    /// </summary>
    private static readonly (string Name, Tone Tone)[] _tones =
    [
        ("Green", Tone.Green), ("Blue", Tone.Blue), ("Violet", Tone.Violet), ("Gold", Tone.Gold),
        ("Pink", Tone.Pink), ("Red", Tone.Red), ("Milk", Tone.Milk), ("Grey", Tone.Grey),
    ];

    public static void Register()
    {
        Assets.RegisterTemplate("Kit/Sheet", BuildSheet);
        Assets.RegisterTemplate("Kit/Ornaments", BuildOrnaments);
        Assets.RegisterTemplate("Kit/Dialog", BuildDialog);
    }

    private static void BuildDialog(Node root)
    {
        var dialog = root.Dialog("No more space!", height: 944, top: 480);
        var panel = dialog.Panel;
        // The toast hangs on the root after the panel, so it lies above everything added to the
        // panel further down.
        var toast = root.Toast("Not enough coins.");
        panel.Icon("BoxAdder", 540, 750, 200);
        panel.Plain("Make room and play on!", 540, 912, 50);
        panel.Button("Revive", 540, 1060, Tone.Green).WithPrice("GoldCoins", "100").OnClick(() => toast.ShowToast());
        panel.Button("Revive", 540, 1260, Tone.Blue).WithPrice("Video", "Free");
        dialog.CloseButton(root.Destroy);
    }

    private static void BuildSheet(Node root)
    {
        root.AsScreen().Backdrop(Backgrounds.Shop);
        // Index 5, for example, lands in column 1 and row 1, at x 158 + 255 = 413 and y 96 + 150 =
        // 246. Columns are 255 apart and buttons 235 wide, which leaves gaps of 20.
        foreach (var (index, (name, tone)) in _tones.Index())
            root.Button(name, 158 + index % 4 * 255, 96 + index / 4 * 150, tone, 235, 112);
        root.Button("Normal", 280, 448, Tone.Green, 480, 176);
        // ButtonLook paints this one in Tone.Grey while it is locked, despite the green given
        // here.
        root.Button("Locked", 800, 448, Tone.Green, 480, 176).Interactable = false;
        AddSettings(root);
        AddIndicators(root);

        var slots = root.Plate(540, 1642, 1036, 168, Tone.Violet, 42, gleam: false).Node;
        // The last of the seven places stands at x 77 + 6 * 126 = 833. The plus button at 959 is
        // one step further, so it takes the eighth place.
        for (var i = 0; i < 7; i++)
            slots.Inset(77 + i * 126, 77, 118, 118, InsetShape.Place);
        slots.RoundButton("Plus", 959, 78, Tone.Green, 114);

        var sizes = root.Row(540, 1796, spacing: 54);
        foreach (var size in (int[])[122, 100, 74, 52, 38])
            sizes.Label($"{size}", 0, 0, size);
        root.Plain("Plain text: 48 to 50, never below 32", 540, 1884, 38, Color.White);
    }

    private static void AddSettings(Node root)
    {
        root.Image(new PanelShape(Tone.Violet), 540, 910, 1000, 640);
        root.Title("Settings", 540, 658, 74, Tone.Violet);
        root.CloseButton(1004, 630);
        foreach (var (index, name) in ((string[])["Sound", "Vibration"]).Index())
        {
            // Icon, name and toggle are children of the strip, so their x counts from its left
            // edge and moving the strip moves them all.
            var row = root.Strip(540, 812 + index * 136, 896).Node;
            row.Icon(name, 76, 56, 88);
            row.Plain(name, 152, 56, 50, Palette.Ink).Left();
            row.Toggle(784, 58).IsOn = index == 0;
        }
        root.Field(540, 1081, 896, 16, "Your name").Value = "Player name 小明";
    }

    private static void AddIndicators(Node root)
    {
        // The label is a child of the icon, which is about 101 wide at the default height of 72,
        // so (50, 48) is close to its middle.
        root.Counter("Power", "24:59", 205, 1326, 270).Icon.Node.Label("5", 50, 48, 46, Tone.Red);
        root.Counter("GoldCoins", "999999", 575, 1326, 310, plus: true);
        root.Badge("3", 790, 1302, 46);
        root.Badge("NEW", 800, 1372, 34, Tone.Green);
        root.Sticker("-60%", 962, 1332);
        root.Bar(266, 1461, 420, 50, Tone.Gold).Progress = 0.6f;
        // Two percent of 300 is only 6, less than the height of 36, so BarFillImage widens the
        // fill to a round bead.
        root.Bar(670, 1461, 300, 36, Tone.Pink).Progress = 0.02f;
        // Ring returns its fill rather than the whole ring, so the amount can be set directly; 0.7
        // covers 252 degrees.
        root.Ring(962, 1476, 48, Tone.Green).FillAmount = 0.7f;
        root.Label("70", 962, 1476, 40);
    }

    private static void BuildOrnaments(Node root)
    {
        root.AsScreen().Backdrop(Backgrounds.Home);
        root.FlowIcons().Sprite = Surfaces.SpriteAt("FlowIcons/Star");
        root.Picture("Awning", 540, 100);
        root.Picture("Logo", 540, 380);
        root.Rays(540, 700, 900);
        root.Ribbon("Victory", 540, 660);
        root.Glyphs(GlyphSets.Digits, 250, 900).Value = Tags("1", "2", "0");
        // The space separates two groups of glyphs, as Tags itself puts nothing between its own.
        root.Glyphs(GlyphSets.Combo, 740, 900).Value = $"{Tags("Combo_X_0")} {Tags("Combo_4_1", "Combo_8_2")}";
        root.Bubble("Win in a row and the hat throws magic balls!", 330, 1080, 560, 150, tailOffset: -160);
        root.TurningRing(760, 1080);
        root.Picture("Sparkle", 940, 1080);
        // A toast starts with an alpha of 0, so it has to be raised here to be seen.
        root.Toast(DialogParts.NoRewardText, y: 1290).ToastCanvasGroup.Alpha = 1;
        AddCards(root);
    }

    private static void AddCards(Node root)
    {
        var card = root.Card(200, 1580, 320, 352).Node;
        card.Icon("GoldCoins", 160, 106, 146).Glow = new Glow(8, Tone.Gold.Bottom);
        card.Label("1200", 160, 204, 54);
        card.Button("$ 1.99", 160, 286, Tone.Green, 260, 84);

        var offer = root.Panel(720, 1580, 640, 352, Tone.Gold).Node;
        offer.Label("Treasure box", 44, 54, 60, Tone.Gold).Left();
        // Adding the flag with an or keeps the filters that the icon already has.
        offer.Icon("StarChest", 110, 200, 150).Filter |= SpriteFilter.Greyed;
        offer.Tag("2d 4h", 290, 160);
        offer.SignBadge("Plus", 430, 160);
        offer.Badge("99+", 540, 160);
        offer.Slider(400, 250, 340).Value = 0.4f;
        root.Link("Terms of Service", 540, 1850);
    }

    /// <summary>
    /// Turns each sprite name into its tag and joins them without a gap, so "1", "2", "0" reads as
    /// 120.
    /// </summary>
    private static string Tags(params string[] names) => string.Concat(names.Select(SpriteText.ToRichText));
}
