/*
 * Checks the victory screen, where a moving pointer picks a factor for the stars won and an
 * advertisement stands before the multiplied amount. Win lets a robot play the level and hands
 * over the playthrough, which the test then disposes. From there the tests multiply, claim or
 * press Escape, and follow the way home.
 */
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Screens.Winning;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests.LevelDialogs;

public sealed class VictoryTests
{
    [Fact]
    public void Multiplied_stars_are_saved_for_the_chest_and_taken_home()
    {
        using var game = Win(level: 4);
        var view = (GameVictoryView)game.View!;
        var stars = view.Route.Query.GetInt("Stars");
        var chestBefore = game.Saved().StarChestProgress.TotalValue;
        var takenHome = new List<int>();
        view.FinalStarsEvent.AddListener((final, _) => takenHome.Add(final));

        game.RunUntil(() => game.CanTap("X5"));
        Assert.Equal("X5", FieldUnderThePointer(view.MultipleBar.Pointer));
        Assert.Contains("Victory", game.Sounds);
        game.Tap("Multiply");
        game.Tap("Continue");
        game.RunUntil(() => takenHome.Count > 0);
        // The win itself has already saved the stars once, so a factor of five adds four more
        // shares: 10 stars raise the progress by 40 and leave 50 in the chest.
        Assert.Equal(chestBefore + 4 * stars, game.Saved().StarChestProgress.TotalValue);
        Assert.Equal(5 * stars, game.Saved().StarChest.TotalValue);
        game.RunUntilScene("Home");
        Assert.Equal([5 * stars], takenHome);
    }

    /// <summary>
    /// Picks the text whose centre is horizontally nearest to the pointer's, among all those below
    /// the pointer's parent.
    /// </summary>
    private static string FieldUnderThePointer(Rect pointer) => pointer.Node.Parent!.AllBelow<Text>()
        .MinBy(field => Math.Abs(field.Rect.OnScreen().Center.X - pointer.OnScreen().Center.X))!.Value;

    [Fact]
    public void Without_an_ad_the_pointer_moves_on_and_the_stars_can_still_be_claimed()
    {
        using var game = Win(level: 4, new()
        {
            Prepare = () => Devices.Install<IAdPlugin>(new HouseAdPlugin { Script = new() { NeverAnswers = true } }),
        });
        game.RunUntil(() => game.CanTap("X5"));
        game.Tap("Multiply");
        game.Tap("Claim");
        // The first claim only ends the wait for the advertisement; the screen stays, and the
        // pointer has to reach X2 within two seconds.
        Assert.Equal("/GameVictory", game.Route);
        game.RunUntil(() => game.CanTap("X2"), seconds: 2);
        game.PressKey(Key.Escape);
        game.RunUntilScene("Home");
        Assert.Contains("star_multi_dialog_no_ad", game.Events);
    }

    [Fact]
    public void The_first_levels_offer_no_multiplication()
    {
        using var game = Win(level: 2);
        game.Tap("Lv.3");
        Assert.DoesNotContain("star_multi_dialog_multiple_click", game.Events);
        game.Tap("Claim");
        game.RunUntilScene("Home");
    }

    private static Playthrough Win(int level, PlaytestOptions? options = null)
    {
        var game = Playthrough.InLevel(level, options);
        new Robot(game) { SecondsPerTap = 0.3 }.Play();
        return game;
    }
}
