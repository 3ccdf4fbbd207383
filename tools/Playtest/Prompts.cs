using Vantrel.Game.Home.Celebrations;

namespace Vantrel.Playtest;

/// <summary>A player who takes whatever the home screen's celebrations give, and declines whatever they offer.</summary>
public static class Prompts
{
    private static readonly string[] _answers = ["Stage/Chest", "Claim", "TapToContinue", "TapToOpen", "OK", "Close", "Open"];

    /// <summary>Taps the celebration or dialog that waits, if there is one.</summary>
    public static void AnswerOne()
    {
        if (Sight.FindFirst(_answers) is { } control)
            InputQueue.Current.Tap(Sight.Middle(control));
    }

    /// <summary>Answers until the level-start screen is open or the play button takes taps.</summary>
    public static void SeeCelebrationsOut(this Playthrough game) => game.RunUntil(() =>
    {
        if (game.Route == NextLevelPanelController.Route || game.CanTap("PlayEntry/Play"))
            return true;

        AnswerOne();
        return false;
    }, seconds: 60, "the celebrations to end");
}
