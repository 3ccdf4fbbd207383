/*
 * Builds the two payment sheets as templates, registered by address. Both builders first call
 * Sheet, which lays out the shared canvas, card, labels and buttons on the root and returns the
 * parts that differ in use. The builder then hands those parts to the component that runs its
 * sheet. The debug sheet also gets a row for the payment method and an overlay, hidden at first,
 * that chooses between an approving and a declining one.
 */
using Vantrel.Framework.Purchasing;
using Vantrel.Framework.Purchasing.Billing;

namespace Vantrel.Content.Shop;

/// <summary>The sheets on which the two stores ask for a payment. They are plain on purpose: they are not the game's own dialogs.</summary>
internal static class StoreSheets
{
    /// <summary>Puts the sheets above the ads and everything of the game.</summary>
    private const int SheetOrder = 1000;
    /// <summary>
    /// With Right this leaves 920 for a full row, centred on x = 540 in a card 1080 wide.
    /// </summary>
    private const float Left = 80;
    private const float Right = 1000;
    private const float Bottom = 1920;

    public static void Register()
    {
        Assets.RegisterTemplate(StandInSheet.Address, BuildStandIn);
        Assets.RegisterTemplate(new PurchasingSetting().DebugStorePanel, BuildDebug);
    }

    private static void BuildStandIn(Node root)
    {
        var sheet = Sheet(root, "Test store", top: 1090);
        root.Add(new StandInSheet
        {
            TitleText = sheet.Title,
            DescriptionText = sheet.Description,
            PriceText = sheet.Price,
            BuyButton = sheet.Buy,
            CancelButton = sheet.Cancel,
        });
    }

    private static void BuildDebug(Node root)
    {
        // Starts 140 higher than the test sheet to make room for the payment row: the description
        // ends at 950 + 425 = 1375, and the row spans 1414 to 1526.
        const float Top = 950;
        var sheet = Sheet(root, "Debug store", Top);
        var method = root.Tappable("PayMethod", 540, 1470, Right - Left, 112);
        // Positions on the face count from its own corner, so 460 and 56 are half of 920 and 112,
        // and the strip covers the whole row.
        method.Face.Strip(460, 56, Right - Left, 112, Tone.Ice);
        var panel = root.Add(new DebugStorePanel
        {
            ProductIcon = root.Image(new CardShape(Tone.Milk, 18), Right - 36, Top + 72, 72, 72),
            PayIcon = method.Face.Image(new CardShape(Tone.Milk, 10), 76, 52, 84, 56),
            TextCardText = method.Face.Plain("", 146, 52, 42, Palette.Ink).Left(),
            TitleText = sheet.Title,
            DescriptionText = sheet.Description,
            PriceText = sheet.Price,
            BuyText = sheet.Buy.Caption,
            BuyButton = sheet.Buy,
            CloseButton = sheet.Cancel,
        });
        method.OnClick(panel.ShowUpdatePayMethodPanel);
        // The overlay's buttons call the panel, so the panel has to exist first and receives the
        // overlay only afterwards.
        panel.UpdatePayMethodPanel = PayMethods(root.Overlay("PayMethods"), panel).Hidden();
    }

    private static Node PayMethods(Node layer, DebugStorePanel panel)
    {
        var dialog = layer.Dialog("Pay with", height: 560, top: 1100, tone: Tone.Blue);
        dialog.Panel.Button(DebugStorePanel.Approving, 540, 1340, Tone.Green, 800, 120).OnClick(() => panel.UpdatePayMethod(1));
        dialog.Panel.Button(DebugStorePanel.Declining, 540, 1500, Tone.Grey, 800, 120).OnClick(() => panel.UpdatePayMethod(0));
        dialog.CloseButton(panel.HideUpdatePayMethodPanel);
        return layer;
    }

    private static (Text Title, Text Description, Text Price, KitButton Buy, KitButton Cancel) Sheet(Node root, string store, float top)
    {
        const float Radius = 64;
        root.Add(new Canvas { Pass = DrawPass.Ads, Order = SheetOrder });
        root.AsScreen().DarkLayer();
        var ground = new CardShape(Tone.Milk, Radius, Outline: Painting.Outline);
        // Reaches one radius below Bottom, so that the lower round corners fall off the screen.
        // With top = 1090 the card is 894 high around y = 1537 and ends at 1984.
        root.Image(ground, 540, (top + Bottom + Radius) / 2, 1080, Bottom + Radius - top).Named("Sheet");
        root.Icon("Shop", Left + 40, top + 72, 84);
        root.Plain(store, Left + 108, top + 74, 48).Left();
        root.Image(null, 540, top + 142, Right - Left, 4).Tinted(Tone.Milk.Edge).Named("Rule");
        var description = root.Paragraph("", 540, top + 350, Right - Left, 150, 42);
        description.Align = TextAlign.Left;
        description.VerticalAlign = VerticalAlign.Top;
        root.Plain("This is a test purchase. No real money is charged.", 540, 1600, 38, Tone.Blue.Line).Within(Right - Left);
        // The tuple's order must match the names in the signature. Cancel spans x 80 to 420 and
        // Buy 460 to 1000, so together they fill the row with a gap of 40.
        return (
            root.Plain("", Left, top + 216, 60, Palette.Ink).Left().Within(660),
            description,
            root.Plain("", Right, top + 216, 60, Palette.Ink).Right(),
            root.Button("Buy", 730, 1760, Tone.Green, 540, 150).Costly(),
            root.Button("Cancel", 250, 1760, Tone.Blue, 340, 150).OnEscape());
    }
}
