using Vantrel.Game.Home.Celebrations;

namespace Vantrel.Playtest;

/// <summary>A player who takes whatever the home screen's celebrations give, and declines whatever they offer.</summary>
public static class Prompts
{
    /// <summary>The home screen's button, which takes taps once nothing lies over it.</summary>
    public const string HomePlay = "PlayEntry/Play";

    /// <summary>What leads on through adverts, celebrations and dialogs. Where several take taps, the earliest is the one to tap.</summary>
    public static IReadOnlyList<string> WaysOn { get; } =
        ["CloseAd", "Stage/Chest", "Claim", "Collect", "TapToContinue", "TapToOpen", "OK", "Close", "Open"];

    /// <summary>Taps the celebration or dialog that waits, if there is one.</summary>
    public static void AnswerOne()
    {
        if (Sight.FindFirst(WaysOn) is { } control)
            InputQueue.Current.Tap(Sight.Middle(control));
    }

    /// <summary>Whether the level-start screen is open or the play button takes taps.</summary>
    public static bool AreOver => Sight.Route == NextLevelPanelController.Route || Sight.Find(HomePlay) is not null;

    /// <summary>Answers until there is nothing left to answer.</summary>
    public static void SeeCelebrationsOut(this Playthrough game) => game.RunUntil(() =>
    {
        if (AreOver)
            return true;

        AnswerOne();
        return false;
    }, seconds: 60, "the celebrations to end");
}
