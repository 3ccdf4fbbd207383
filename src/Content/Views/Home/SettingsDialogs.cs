/*
 * Registers builders for the settings screen and the name dialog as templates, each keyed by its
 * address. A builder receives the template's root, lays out a dialog on it, then adds the view
 * that reacts to taps. The view comes before most controls because they take its methods as
 * handlers, and the controls it has to know are handed to it through its initializer or assigned
 * later. The helpers place rows by their distance from the top of the dialog's sheet, while a
 * row's own parts count from that row's corner.
 */
using SkiaSharp;
using Vantrel.Game.Core;
using Vantrel.Game.Screens.Options;

namespace Vantrel.Content.Views.Home;

/// <summary>The settings screen, and the dialog for the player's name.</summary>
internal static class SettingsDialogs
{
    private const string SupportAddress = "support@vantrel.example";
    private const float RowWidth = 800;
    private const int LongestName = 16;

    public static void Register()
    {
        Assets.RegisterTemplate("Views/Settings", BuildSettings);
        Assets.RegisterTemplate("Views/NickName", BuildNickName);
    }

    private static void BuildSettings(Node root)
    {
        var dialog = root.Dialog("Settings", height: 920);
        var panel = dialog.Panel;
        var top = dialog.SheetTop;
        // The initializer covers just what exists already. Sound, Vibrate, their off sprites,
        // NameText, PrivacySetting and AddressNotice are filled in further down, so the view is
        // complete only when this method returns.
        var view = root.Add(new Settings
        {
            Panel = panel,
            NickNameChannel = CoreAssets.NickName,
            SupportAddress = SupportAddress,
            ToggleOff = Buttons.SwitchOff,
            SettingPanel = HangFromTop(dialog.Frame.Rect),
        });
        AddNameRow(view, panel, top + 100);
        (view.Sound, view.SoundOff) = AddSwitch(panel, "Sound", top + 244, view.OnSoundChange);
        (view.Vibrate, view.VibrateOff) = AddSwitch(panel, "Vibration", top + 388, view.OnVibrateChange);
        panel.Button("Contact us", 540, top + 550, Tone.Blue, 520, 130).OnClick(view.OnContactUsClick);
        panel.Link("Terms of Service", 335, top + 682, 390).OnClick(view.OnTermsOfServiceClick);
        panel.Link("Privacy Policy", 755, top + 682, 370).OnClick(view.OnPrivacyPolicyClick);
        // Starts hidden, and the view gets its Rect. It is the last link on the sheet, so no gap
        // shows among the others while it is missing.
        view.PrivacySetting = panel.Link("Privacy options", 540, top + 770).OnClick(view.OnPrivacySettingClick).Hidden().Rect;
        dialog.CloseButton(view.OnCloseClick);
        view.AddressNotice = root.Toast($"Write to us: {SupportAddress}", y: 1560).ToastCanvasGroup;
    }

    /// <summary>
    /// Moves the pivot from the middle to the top edge without moving the frame, so that a later
    /// change of height leaves the top edge in place. The shift of half the height makes up for the
    /// new pivot: a frame 920 high moves its anchored position by 460. This holds only for a frame
    /// whose pivot was in the middle.
    /// </summary>
    private static Rect HangFromTop(Rect frame)
    {
        frame.Pivot = new Vector2(0.5f, 1);
        frame.AnchoredPosition += new Vector2(0, frame.Size.Y / 2);
        return frame;
    }

    private static void AddNameRow(Settings view, Node panel, float y)
    {
        var row = panel.Inset(540, y, RowWidth, 120).Named("Name").Node;
        view.NameText = row.Plain("", 40, 60, 50, Palette.Ink).Left().Within(RowWidth - 180);
        row.RoundButton("Edit", RowWidth - 66, 59, Tone.Blue, 88, 0.66f).OnClick(view.OnPlayerNameClick);
        // The whole row takes taps with the same handler as its round button, so a tap on the name
        // works too.
        row.Add<Button>().OnClick(view.OnPlayerNameClick);
    }

    private static (Toggle Toggle, Sprite OffIcon) AddSwitch(Node panel, string name, float y, Action<bool> onChange)
    {
        // The toggle's middle within the row, 800 - 112 = 688. The icon is a child of the toggle
        // and counts from the toggle's left edge, so its x subtracts this again. With a toggle 160
        // wide, 80 + 76 - 688 = -532, which is 76 from the row's left edge.
        const float ToggleX = RowWidth - 112;
        var row = panel.Strip(540, y, RowWidth).Node;
        row.Plain(name, 152, 56, 50, Palette.Ink).Left();
        var toggle = row.Toggle(ToggleX, 58).Named(name);
        toggle.Changed.Bind(onChange);

        // The icon belongs to the toggle, but stands at the other end of the row.
        var icon = toggle.Node.Icon(name, toggle.Rect.Size.X / 2 + 76 - ToggleX, 38, 88);
        return (toggle, new CrossedOut(icon.Sprite!, Surfaces.SpriteAt("Off")));
    }

    private static void BuildNickName(Node root)
    {
        var dialog = root.Dialog("Your name", height: 590, top: 600, width: 860);
        var view = root.Add(new NickName
        {
            Panel = dialog.Panel,
            NickNameChannel = CoreAssets.NickName,
            ValidatorAsset = CoreAssets.ForbiddenWordsAddress,
            InputField = dialog.Panel.Field(540, dialog.SheetTop + 110, 720, LongestName, "Type a name"),
            PleaseEnterToast = root.Toast("Please enter a name."),
            NameSupportToast = root.Toast("Use only A-Z, a-z, 0-9 and _."),
            InvalidNameToast = root.Toast("This name is not allowed."),
        });
        var done = dialog.Panel.Button("Done", 540, dialog.SheetBottom - 126, Tone.Green, 520, 160).OnClick(view.OnDoneClick);
        view.InputField.Changed.Bind(view.OnInputFieldValueChanged);
        // Submitting the text clicks the button, so both ways of finishing run through
        // OnDoneClick.
        view.InputField.Submitted.Bind(_ => done.Click());
        dialog.CloseButton(view.OnCloseClick);
    }

    private sealed record CrossedOut(Sprite Icon, Sprite Stroke) : Sprite
    {
        public override Vector2 Size => Icon.Size;

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            canvas.DrawSprite(Icon.Greyed(), Painting.Whole(size));
            // Painted second, so that the stroke lies over the greyed icon.
            canvas.DrawSprite(Stroke, Painting.Whole(size));
        }
    }
}
