/*
 * Drives whole levels by simulated time and input to check when items are hinted and what ends or
 * keeps the hint. An item counts as hinted while its node is on the outline layer, so the tests
 * read the hint from the scene and compare it around a tap, a drag or a use of the magnifier.
 * Waits are set just below and just above three idle seconds, so changing one run changes what the
 * next assertion means.
 */
using Vantrel.Game.Model.Entities;
using Vantrel.Play.Tests.Presentation;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;
using static Vantrel.Play.Tests.Boosters.BoosterPlays;

namespace Vantrel.Play.Tests.Boosters;

public sealed class HintTests
{
    private static NormalEntity[] Hinted(Playthrough game) =>
        [.. game.Game!.Entities.Values.OfType<NormalEntity>().Where(item => item.Node.Layer == Layer.Outline)];

    private static void AssertSitsInTheBar(NormalEntity item) =>
        Assert.Equal(
            (item.CollectScale, Layer.Default, true),
            (item.Node.LocalScale, item.Node.Layer, item.Node.Require<Body>().Kinematic));

    [Fact]
    public void After_three_idle_seconds_the_missing_items_rise_and_a_tap_takes_one_even_from_under_another()
    {
        using var game = Playthrough.InLevel(5);
        // One of a set of three is taken first, so exactly two of its kind can be missing. The
        // cover comes from another set.
        var begun = game.Sets[1][0];
        var cover = game.Sets[0][0].Node;
        game.Collect([begun]);
        game.Run(2.7);
        Assert.Empty(Hinted(game));
        game.Run(0.6);
        var hinted = Hinted(game);
        Assert.Equal([begun.Identifier, begun.Identifier], hinted.Select(item => item.Identifier));
        // Lying two units above the hinted item, the cover would take the tap if hinted items had
        // no precedence.
        cover.Position = hinted[0].Node.Position + 2 * Vector3.UnitY;

        game.TapWorld(hinted[0].Node.Position);
        game.Run(0.5);

        AssertSitsInTheBar(hinted[0]);
        Assert.Equal([hinted[1]], Hinted(game));
    }

    [Fact]
    public void A_tap_elsewhere_drops_the_hint_and_begins_a_new_wait()
    {
        using var game = Playthrough.InLevel(5);
        game.Run(3.5);
        var hinted = Hinted(game);
        Assert.Equal(3, hinted.Length);

        game.TapWorld(new(4.4f, 0, 3));
        // The wait starts again at the tap: 2.8 seconds are too few, and the later 0.4 make 3.2.
        game.Run(2.8);

        Assert.Empty(Hinted(game));
        Assert.All(hinted, item => Assert.Equal((new Vector3(1.1f), false), (item.Node.LocalScale, item.Node.Require<Body>().Kinematic)));
        game.Run(0.4);
        Assert.Equal(hinted, Hinted(game));
    }

    [Fact]
    public void Three_idle_seconds_after_a_hint_was_followed_to_its_end_the_next_one_comes()
    {
        using var game = Playthrough.InLevel(5);
        game.Run(3.5);
        foreach (var item in Hinted(game))
        {
            game.TapWorld(item.Node.Position);
            game.Run(0.2);
        }

        Assert.Equal(1, game.Game!.MatchNum);
        // The 0.2 seconds after the last tap count too: 0.2 + 2.6 = 2.8 shows nothing yet, and 0.4
        // more brings the hint.
        game.Run(2.6);
        Assert.Empty(Hinted(game));
        game.Run(0.4);
        Assert.Equal(3, Hinted(game).Length);
    }

    [Fact]
    public void A_hinted_item_that_the_pointer_slides_off_stays_hinted()
    {
        using var game = Playthrough.InLevel(5);
        game.Run(3.5);
        var hinted = Hinted(game);

        InputQueue.Current.Press(BoardSight.Find(hinted[0].Node)!.Value);
        game.Run(0.3);
        var next = BoardSight.Find(hinted[1].Node)!.Value;
        InputQueue.Current.Move(next);
        game.Run(0.3);
        InputQueue.Current.Release(next);
        game.Run(0.5);

        // The item under the pointer at the release is taken, not the one that was pressed.
        AssertSitsInTheBar(hinted[1]);
        Assert.Equal([hinted[0], hinted[2]], Hinted(game));
        Assert.Equal(new Vector3(1.25f), hinted[0].Node.LocalScale);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.04)]
    public void Hinted_items_that_the_magnifier_takes_stay_as_the_bar_wants_them(double secondsHeld)
    {
        using var game = BeforeBoosters(11);
        game.RunUntilStarted();
        game.Run(3.1);
        var hinted = Hinted(game);
        var button = Sight.Middle(Sight.Find("Magnifier")!);

        InputQueue.Current.Press(button);
        // With 0, no frame runs between press and release.
        if (secondsHeld > 0)
            game.Run(secondsHeld);
        InputQueue.Current.Release(button);
        game.Run(0.15);

        Assert.Equal(3, hinted.Length);
        Assert.All(hinted, AssertSitsInTheBar);
    }
}
