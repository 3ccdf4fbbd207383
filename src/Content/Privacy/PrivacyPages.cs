/*
 * Registers the views that show the terms and the privacy policy, and the texts behind them.
 * Register ties BuildPanel and BuildPage to their addresses and puts both documents under
 * WebUtil.ShippedFiles, so it has to run before a view is opened. BuildPanel makes a blocking
 * panel with two alternative button rows. BuildPage makes a scrolling page one canvas order above
 * it, which WebViewObject fills through the callbacks it is given.
 */
using Vantrel.Framework.Panels;
using Vantrel.Framework.Privacy;

namespace Vantrel.Content.Privacy;

/// <summary>The terms and the privacy policy, the page that shows them and the panel around it.</summary>
public static class PrivacyPages
{
    /// <summary>Puts the panel above every dialog.</summary>
    private const int PanelOrder = 500;
    private const float RowHeight = 240;
    private const float SideMargin = 64;

    public static void Register()
    {
        var setting = new PrivacySetting();
        Assets.RegisterTemplate(setting.PrivacyWebPanel, BuildPanel);
        Assets.RegisterTemplate(WebUtil.ViewAddress, BuildPage);
        foreach (var page in (string[])[setting.TermsOfServiceUrl, setting.PrivacyPolicyUrl])
        {
            Assets.Register(WebUtil.ShippedFiles + page, () => ContentFiles.Text($"Privacy/{page}"));
            // The picture and the script that share the page's base name are entered as empty
            // text, so that a request for them finds an entry.
            Assets.Register(WebUtil.ShippedFiles + Path.ChangeExtension(page, ".jpg"), () => "");
            Assets.Register(WebUtil.ShippedFiles + Path.ChangeExtension(page, ".js"), () => "");
        }
    }

    private static void BuildPanel(Node root)
    {
        root.Add(new Canvas { Order = PanelOrder });
        var paper = new Tone(Palette.SheetTop, Palette.SheetBottom, Palette.SheetBottom, Palette.Ink);
        root.AsScreen().Backdrop(new CardShape(paper, Radius: 0));
        root.Overlay("Blocker").Add<Blocker>();
        var closing = ButtonRow(root, "DefaultAgree");
        // Both rows lie in the same place, so one has to be hidden. The panel starts with the
        // single Close button in view.
        var asking = ButtonRow(root, "AgreeOrRefuse").Hidden();
        root.Add(new PrivacyWebPanel
        {
            DefaultAgreeButtonContainer = closing.Rect(),
            DefaultAgreeCloseButton = closing.Button("Close", 540, 124, Tone.Blue).OnEscape(),
            AgreeOrRefuseButtonContainer = asking.Rect(),
            RefuseButton = asking.Button("Reject", 246, 124, Tone.Milk, 380, 150),
            AgreeButton = asking.Button("Accept", 674, 124, Tone.Green, 380, 150),
            AgreeOrRefusedCloseButton = asking.CloseButton(968, 124),
        });
    }

    private static Node ButtonRow(Node root, string name)
    {
        // Positions are centres measured from the top: 1920 - 240 / 2 = 1800 puts the row on the
        // lowest 240 of the view.
        var row = root.Part(name, 540, 1920 - RowHeight / 2, 1080, RowHeight);
        // The row's ground reaches beyond the view, so that only its upper outline is seen.
        row.Image(new CardShape(Tone.Violet, Radius: 0, Outline: Painting.Outline), 540, RowHeight / 2 + Painting.Outline, 1080, RowHeight);
        return row;
    }

    private static void BuildPage(Node root)
    {
        root.Add(new Canvas { Order = PanelOrder + 1 });
        var scroll = root.AsScreen().ScrollList(540, 960, 1080, 1920, spacing: 52, new Edges(SideMargin, 120, SideMargin, 80));
        root.Add(new WebViewObject
        {
            Scroll = scroll,
            AddHeading = text => AddBlock(scroll, text, 74),
            AddParagraph = text => AddBlock(scroll, text, 44),
        });
    }

    /// <summary>
    /// The block is 1080 - 2 * 64 = 952 wide, what the side margins leave. The font size is just
    /// its first height; FitsContent lets wrapped text grow beyond it.
    /// </summary>
    private static void AddBlock(ScrollView scroll, string text, float size) =>
        scroll.Content.Node.Part("Text", 0, 0, 1080 - 2 * SideMargin, size).Add(
            new Text { Value = text, FontSize = size, Color = Palette.Ink, Align = TextAlign.Left, Wraps = true, FitsContent = true });
}
