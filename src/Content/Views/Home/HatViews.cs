/*
 * Registers the hat templates and two instruction dialogs, and adds the streak strip to the
 * level-start panel. Templates are named by TemplateOf both when they are registered and when the
 * strip lists them, so the names agree. Each instruction dialog starts with BeginInstructions,
 * adds its three columns in its own way, and ends with EndInstructions, which wires the view.
 */
using Vantrel.Content.Effects;
using Vantrel.Game.Home;
using Vantrel.Game.Screens.Hats;

namespace Vantrel.Content.Views.Home;

/// <summary>The wizard hat outside a level: the streak on the level-start screen, and both forms of its instructions.</summary>
internal static class HatViews
{
    private const string Sparkle = "Effects/HatSparkle";
    private const float HatsY = 740;

    private static readonly string[] _hats = ["1", "2", "3"];
    /// <summary>
    /// Matched to the hats by index, so there must be a tone for each entry of _hats.
    /// </summary>
    private static readonly Tone[] _cloths = [Tone.Green, Tone.Blue, Tone.Violet];

    public static void Register()
    {
        foreach (var hat in _hats.Append("Default"))
            Assets.RegisterTemplate(TemplateOf(hat), root => BuildHat(root, hat));
        Assets.RegisterTemplate("Views" + WizardHatRoute.Path, BuildGreyedInstructions);
        Assets.RegisterTemplate("Views/Instructions/WizardHat", BuildShadowedInstructions);
    }

    private static string TemplateOf(string hat) => $"UI/Hats/{hat}";

    private static void BuildHat(Node root, string hat)
    {
        root.Sized(190, 190).Icon($"Hats/{hat}", 95, 95, 190);
        // The default hat stands for no streak level and gets no sparkle.
        if (!_hats.Contains(hat))
            return;

        root.AddEffect(Sparkle, unscaled: true).Scale = 70;
        // Must follow AddEffect, since it goes through the particle layers that the effect has
        // just added. They no longer start by themselves when the hat is activated, so something
        // has to play them.
        root.AllBelow<Particles>().ForEach(layer => layer.PlayOnActivation = false);
    }

    public static void AddHatInfo(this Node panel, float x, float y)
    {
        var strip = panel.Inset(x, y, 724, 210).Named("WizardHatInfo").Node;
        strip.Plain("Win streak", 232, 62, 50, Palette.Ink).Left();
        var info = strip.Add(new WizardHatInfo
        {
            HatParent = strip.Part("Hat", 116, 102),
            LevelProgressBar = strip.Bar(458, 148, 450, 52, Tone.Gold),
            ProgressText = strip.Label("0/3", 458, 148, 40),
            HatAssetsB = [.. _hats.Select(TemplateOf)],
            DefaultHatAssetsB = TemplateOf("Default"),
        });
        strip.RoundButton("Help", 648, 60, Tone.Blue, 72, 0.68f).OnClick(info.OnInstructionsClick);
    }

    private static void BuildGreyedInstructions(Node root)
    {
        var panel = BeginInstructions(root);
        // Each hat carries both its coloured sprite and a greyed copy made here, so the view can
        // switch between them. The sprite has to be set by then, which the icon's creation in
        // AddColumn sees to.
        WizardHatInstructions1.Hat[] hats =
        [
            .. _hats.Select((_, index) => AddColumn(panel, index).Hat)
                .Select(hat => new WizardHatInstructions1.Hat(hat, hat.Sprite!, hat.Sprite!.Greyed(), hat.Node)),
        ];
        // One sparkle serves all three hats and starts inactive.
        var sparkle = panel.AddEffect(Sparkle, active: false, unscaled: true).Node;
        EndInstructions(root.Add(new WizardHatInstructions1 { Panel = panel, Hats = hats, Particle = sparkle }));
    }

    private static void BuildShadowedInstructions(Node root)
    {
        var panel = BeginInstructions(root);
        EndInstructions(root.Add(new WizardHatInstructions
        {
            Panel = panel,
            Hats = [.. _hats.Select((_, index) => AddShadowedColumn(panel, index))],
            TextMaterial = Tone.Gold.Lettering with { FootTint = Tone.Gold.Top },
            DefaultShadowColor = InsetShape.Sand.Shade.WithAlpha(0.35f),
        }));
    }

    private static WizardHatInstructions.Hat AddShadowedColumn(Node panel, int index)
    {
        // Added before the hat, so that it lies beneath it. It starts clear, and the view gets the
        // cloth's colour along with it.
        var shadow = panel.Halo(ColumnX(index), HatsY + 84, 200, 56, Color.Clear, 12);
        var (hat, caption) = AddColumn(panel, index);
        return new WizardHatInstructions.Hat(caption.Faded(0.55f), shadow, _cloths[index].Bottom, Sparkle, hat.Node);
    }

    private static Node BeginInstructions(Node root)
    {
        var panel = root.Dialog("Wizard Hat", height: 1050, top: 420).Panel;
        panel.Inset(540, HatsY + 40, 800, 370);
        const string Rules = "Win levels in a row, and the hat throws you magic balls. If you lose or give up, it is gone.";
        panel.Paragraph(Rules, 540, 1086, 730, 190, 46);
        return panel;
    }

    /// <summary>
    /// The columns stand at 285, 540 and 795, so the middle one is on the centre line of the
    /// dialog.
    /// </summary>
    private static float ColumnX(int index) => 285 + 255 * index;

    private static (Image Hat, Text Caption) AddColumn(Node panel, int index)
    {
        var hat = panel.Icon($"Hats/{_hats[index]}", ColumnX(index), HatsY, 220);
        // Index 0 gives "1 win" and index 2 gives "3 wins".
        var caption = panel.Label(index == 0 ? "1 win" : $"{index + 1} wins", ColumnX(index), HatsY + 162, 50);
        return (hat, caption);
    }

    private static void EndInstructions(WizardHatPanel view)
    {
        // Passes the end of the view's progress on to HatDone, which code outside the dialog can
        // listen to.
        view.ProgressCompleteEvent.Bind(HomeAssets.HatDone.Raise);
        // The view's Panel must be set before this runs. The button also answers to Escape, so
        // both ways out take the same path through OnOkClick.
        view.Panel.Button("OK", 540, 1300, Tone.Green, 520, 160).OnClick(view.OnOkClick).OnEscape();
    }
}
