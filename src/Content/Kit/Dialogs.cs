namespace Vantrel.Content.Kit;

public static class Dialogs
{
    /// <summary>Makes a template's root a dialog. Unless its top is given, it stands a little above the middle of the screen.</summary>
    public static Dialog Dialog(this Node root, string title, float height, float? top = null, float width = 920, Tone? tone = null) =>
        new(root, title, top ?? 940 - height / 2, height, width, tone ?? Tone.Violet);
}
