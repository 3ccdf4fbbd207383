/*
 * Builds the two input dialogs and the light tool that the debug ball opens. Each Add method lays
 * out an overlay under the given root, attaches the component that handles it and returns that
 * component, so FloatingBall can wire it to a button. A dialog is made in a fixed order: first the
 * sheet, then the component with its fields, then Finish, whose buttons need the component's
 * handlers.
 */
using Vantrel.Game.Debugging.Ball;

namespace Vantrel.Content.DebugTools;

/// <summary>What the buttons of the debug ball open.</summary>
internal static class BallPanels
{
    private const float CaptionX = 150;
    private const float ControlX = 690;
    private const float ControlWidth = 480;
    /// <summary>
    /// The pack slider runs from 0 to this number in whole steps, so 12 gives 13 choices.
    /// </summary>
    private const int LastPack = 12;

    public static Redefinition AddLevelJump(Node root)
    {
        var node = root.Overlay("LevelJump").Hidden();
        var dialog = node.Dialog("Go to level", height: 600);
        var view = node.Add(new Redefinition { Panel = dialog.Panel, LevelInputField = dialog.Field("Level", 0, 4, "") });
        dialog.Finish(view, "Go", view.OnGotoClick);
        return view;
    }

    public static MainLevelBuild AddLevelBuild(Node root)
    {
        var node = root.Overlay("LevelBuild").Hidden();
        var dialog = node.Dialog("Build level", height: 1250);
        // Written before the component is made, because the slider and the text with its value
        // both need the y of this row.
        var packY = dialog.Caption("Pack", 5);
        var view = node.Add(new MainLevelBuild
        {
            Panel = dialog.Panel,
            LevelInputField = dialog.Field("Level", 0, 4, "10"),
            TimeInputField = dialog.Field("Seconds", 1, 4, "120"),
            NumberInputField = dialog.Field("Sets", 2, 2, "10"),
            PrimaryDropdown = dialog.Choice("Category 1", 3),
            SecondaryDropdown = dialog.Choice("Category 2", 4),
            PackSlider = dialog.Panel.Slider(ControlX + 10, packY, ControlWidth - 40, 0, LastPack)
                .With(slider => slider.WholeNumbers = true).Named("Pack"),
            SliderText = dialog.Panel.Plain("0", 370, packY),
        });
        dialog.Finish(view, "Build", view.OnBuildClick);
        return view;
    }

    /// <summary>Writes the caption of a row, and returns the row's y.</summary>
    private static float Caption(this Dialog dialog, string text, int row)
    {
        // Rows are 130 apart and start 110 below the top of the sheet, so row 5 lies at SheetTop +
        // 760. A dialog with more rows needs a larger height, or they run into the button of
        // Finish.
        var y = dialog.SheetTop + 110 + row * 130;
        dialog.Panel.Plain(text, CaptionX, y, 46, Palette.Ink).Left();
        return y;
    }

    /// <summary>
    /// Caption is evaluated as an argument: it writes the row's label and gives the y at which the
    /// field is placed.
    /// </summary>
    private static TextInput Field(this Dialog dialog, string name, int row, int characters, string preset) =>
        dialog.Panel.Field(ControlX, dialog.Caption(name, row), ControlWidth, characters).Named(name).With(field => field.Value = preset);

    private static DropDown Choice(this Dialog dialog, string name, int row) =>
        dialog.Panel.DropDown(ControlX, dialog.Caption(name, row), ControlWidth).Named(name);

    private static void Finish(this Dialog dialog, InputPanel view, string action, Action onClick)
    {
        dialog.Panel.Button(action, 540, dialog.SheetBottom - 125, Tone.Green, 520, 150).OnClick(onClick);
        dialog.CloseButton(view.OnCloseClick);
    }

    public static LightToolDebug AddLightTool(Node root)
    {
        // This overlay is not hidden here, unlike those of the two dialogs.
        var node = root.Overlay("LightTool");
        var card = node.Card(540, 1750, 1040, 310).Named("Container").Node;
        card.Add(new Blocker());
        return node.Add(new LightToolDebug
        {
            LightToolContainer = card,
            Intensity = LightSlider(card, "Sun", 58, 3),
            ShadowStrength = LightSlider(card, "Shadow", 148, 1),
            Ambient = LightSlider(card, "Ambient", 238, 3),
        });
    }

    /// <summary>
    /// Returns the slider with the text for its value, which shows a dash until something else is
    /// written. The range starts at 0 and ends at the given maximum.
    /// </summary>
    private static (Slider, Text) LightSlider(Node card, string name, float y, float most)
    {
        card.Plain(name, 40, y, 44, Palette.Ink).Left();
        return (card.Slider(560, y, 540, 0, most).Named(name), card.Plain("-", 1000, y, 44).Right());
    }
}
