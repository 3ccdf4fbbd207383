using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Playtest.Damaging;

/// <summary>The shortest play that uses what is stored: the pages of the home screen, a won level, and its celebrations.</summary>
internal static class Tour
{
    private const double SecondsPerStep = 0.3;
    private const int MostSteps = 200;

    private static readonly string[] _pages = ["Race", "PiggyBank", "Shop"];
    private static readonly string[] _waysHome = [.. Prompts.WaysOn, "Home"];

    public static void Take(Playthrough game)
    {
        SeePages(game);
        game.EnterLevel();
        Win(game);
    }

    public static void SeePages(Playthrough game)
    {
        ReachHome(game);
        foreach (var page in _pages.Where(game.CanTap))
        {
            game.Tap(page);
            game.Run(SecondsPerStep);
            ReachHome(game);
        }
    }

    /// <summary>Closes and takes whatever lies over the home screen. A new player stays in the tutorial until it is won.</summary>
    public static void ReachHome(Playthrough game)
    {
        for (var steps = 0; !IsInTutorial(game) && !game.CanTap(Prompts.HomePlay); steps++)
        {
            if (steps == MostSteps)
                throw new PlaytestException($"The home screen cannot be reached. {game}");
            if (Sight.FindFirst(_waysHome) is { } control)
                game.TapAt(Sight.Middle(control));
            game.Run(SecondsPerStep);
        }
    }

    private static bool IsInTutorial(Playthrough game) => game.Scene == "GuideGame" && game.Game is not { IsVictory: true };

    /// <summary>
    /// Hands the model all items kind by kind, which takes a hundredth of the time that the robot would, and sees the celebrations.
    /// </summary>
    public static void Win(Playthrough game)
    {
        var level = game.Game!;
        game.RunUntil(() =>
        {
            foreach (var item in level.Collectables().OrderBy(item => item.Identifier).OfType<IClickable>())
                level.Click(item);
            return level.IsVictory;
        }, what: "the level to be won");
        ReachHome(game);
    }
}
