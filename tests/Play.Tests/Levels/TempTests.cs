/*
 * Observes how the items of a level settle before and after a wind tile is merged, and hands the
 * readings over as the message of Assert.Fail. The seed and the forced tile fix the setup of each
 * case.
 */
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Rules;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Levels;

public sealed class TempTests
{
    [Theory]
    [InlineData(595, 1)]
    [InlineData(595, 2)]
    [InlineData(200, 3)]
    public void Wind(int level, int seed)
    {
        using var game = Playthrough.InLevel(level, new() { Seed = seed, Prepare = () => PreparedTiles.Force(level, "wind_up") });
        var o = $"{game.Game!.Entities.Count} items; ";
        // Writes one letter for each second: R if the physics are at rest, m if something still
        // moves.
        for (var i = 0; i < 12; i++) { game.Run(1); o += Physics.IsAtRest ? "R" : "m"; }
        game.TapWorld(new(4.4f, 0, 4));
        game.Run(0.5);
        Boosters.BoosterPlays.MergeTile(game);
        o += " wind ";
        for (var i = 0; i < 15; i++) { game.Run(1); o += Physics.IsAtRest ? "R" : "m"; }
        var tray = new Bounds(new(-4.1f, 0, -0.95f), new(4.1f, 7, 8.15f));
        // This count comes before the robot clears the level down to twelve items or fewer; the
        // one in the message comes after, so the two can differ.
        var outside = game.Game.Collectables().Cast<Entity>().Count(e => !tray.Contains(e.Node.Position)); game.Robot.TapUntil(() => game.Game.Collectables().Length <= 12); game.Run(2); o += $" out {outside} heights " + string.Join(",", game.Game.Collectables().Cast<Entity>().Select(e => $"{e.Node.Position.Y:0.0}"));
        Assert.Fail(o + " outside " + game.Game.Collectables().Cast<Entity>().Count(e => !tray.Contains(e.Node.Position)) + string.Join("|", game.LogLines.Where(l => l.StartsWith("Limited"))));
    }
}
