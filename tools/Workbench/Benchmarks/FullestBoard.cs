using Vantrel.Playtest;
using Vantrel.Workbench.Verbs;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>
/// The most items that a player can meet, 189: a winning streak fills a level up to 60 sets, whichever magic tile is drawn,
/// and the full wizard hat throws nine balls on top.
/// </summary>
internal static class FullestBoard
{
    /// <summary>One of the levels with the most sets and kinds of their own.</summary>
    private const int Level = 595;

    private const int WinStreak = 8;

    public static void WriteProfile() => PreparedProfile.Write(Level, player =>
    {
        // A player without boosters would be offered a pack on the way into the level.
        ProfileVerb.Endow(player);
        for (var win = 0; win < WinStreak; win++)
            player.AddWizardHatLevel();
    });

    /// <summary>The hat's balls have joined the board only when the play starts.</summary>
    public static void AwaitStart(Bench bench)
    {
        bench.RunUntil(() => Bench.Game is { IsStarted: true });
        Bench.Print("level_items", Bench.Game!.Entities.Count);
    }
}
