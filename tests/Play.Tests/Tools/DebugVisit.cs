using Vantrel.Play.Tests.Home;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Tools;

/// <summary>Steps that the plays of the internal build share.</summary>
internal static class DebugVisit
{
    private static readonly PlaytestOptions _internal = new() { IsInternal = true };

    public static IReadOnlyList<string> PageTexts => HeadlessGui.Current.Texts;

    /// <summary>The home screen of the internal build, loaded a second time so that no offer pops up.</summary>
    public static Playthrough AtHome(int level = 6)
    {
        var game = HomeVisit.Begin(level, _internal);
        game.Press("关闭提示");
        return game;
    }

    public static Playthrough InLevel(int level)
    {
        var game = Playthrough.InLevel(level, _internal);
        game.Press("关闭提示");
        return game;
    }

    /// <summary>Presses controls of the debug pages, one after the other.</summary>
    public static void Press(this Playthrough game, params string[] texts)
    {
        foreach (var text in texts)
        {
            HeadlessGui.Current.Press(text);
            game.Run(0.25);
        }
    }

    /// <summary>While the box is collapsed, its first text is the frame rate on its button.</summary>
    public static void OpenTab(this Playthrough game, string title) => game.Press(PageTexts[0], title);

    public static void TapRing(this Playthrough game, string label)
    {
        if (!game.CanTap($"Ball/{label}"))
            game.Tap("Ball");
        game.Tap($"Ball/{label}");
    }

    public static void Fill(this Playthrough game, string field, string text)
    {
        game.Tap($"Panel/{field}");
        game.PressKey(Key.End);
        for (var i = 0; i < 4; i++)
            game.PressKey(Key.Backspace);
        game.Type(text);
    }
}
