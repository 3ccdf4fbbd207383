/*
 * Leaves a scene by publishing the message for it and then disturbs the change with a long frame,
 * a minimised window, a lost focus or a failed load. The cover is fetched before leaving, because
 * its Opening is read after it has been destroyed, when it keeps the last value it reached; 0
 * means closed.
 */
using Vantrel.Content.Effects;
using Vantrel.Content.Stages;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Levels;

/// <summary>The scenes change under a closed cover, or the player would see a hard cut.</summary>
public sealed class SceneChangeTests
{
    [Theory]
    [InlineData("Home", 3)]
    [InlineData("GuideGame", 1)]
    [InlineData("MainGame", 3)]
    public void The_cover_closes_before_the_scene_changes_even_after_a_long_frame(string scene, int level)
    {
        using var game = In(scene, level);
        game.Run(1);
        var cover = Scenes.First<TransitionCover>()!;

        Leave(scene, level);
        // One frame of 0.3 seconds is a large step, in which the closing could be cut short.
        game.RunOneFrame(0.3);

        game.RunUntil(() => cover.IsDestroyed);
        Assert.Equal(0, cover.Opening);
    }

    [Theory]
    [InlineData("MainGame", "Home", 0)]
    [InlineData("MainGame", "Home", 0.5)]
    [InlineData("Home", "MainGame", 0.5)]
    public void No_scene_comes_up_in_a_minimised_window_even_if_it_loads_for_longer_than_the_cover_takes_to_close(
        string scene, string next, double secondsInSight)
    {
        using var game = In(scene, level: 3);
        // An empty scene replaces the real one, with a preparation of one second, so that only the
        // timing is tested.
        Scenes.Register($"Scenes/{next}", static _ => { }, prepare: static () => Wait.RealSeconds(1));

        Leave(scene, level: 3);
        game.Run(secondsInSight);
        App.ReportMinimised(true);
        // Two seconds outlast the load, so nothing but the minimised window holds the old scene.
        game.Run(2);
        Assert.Equal(scene, game.Scene);

        App.ReportMinimised(false);
        game.RunUntilScene(next);
    }

    [Fact]
    public void Home_comes_up_even_if_the_player_leaves_the_level_for_another_window()
    {
        using var game = In("MainGame", level: 3);
        Leave("MainGame", level: 3);
        App.ReportFocus(false);
        game.RunUntilScene("Home");
        Assert.False(Clock.IsSuspended);
    }

    [Fact]
    public void The_cover_closes_after_a_win_even_if_home_loads_only_at_the_second_try()
    {
        using var game = Playthrough.InLevel(3);
        game.Win();
        var cover = Scenes.First<TransitionCover>()!;
        Scenes.Register(SceneKeys.Home, _ =>
        {
            // The real scene is registered before the exception, so the second try finds it in
            // place of this builder.
            HomeScene.Register();
            throw new IOException("no home");
        });
        game.ExpectError("no home");

        new ToHome(Stars: 0, IsGivenUpGame: false).Publish();

        game.RunUntil(() => cover.IsDestroyed);
        Assert.Equal(0, cover.Opening);
    }

    private static Playthrough In(string scene, int level) => scene == "Home" ? Playthrough.AtHome(level) : Playthrough.InLevel(level);

    /// <summary>
    /// Only the way from Home needs the level; every other scene goes home.
    /// </summary>
    private static void Leave(string scene, int level)
    {
        if (scene == "Home")
            new GameUI.Play(SelectClock: false, SelectMagnet: false, level, FromFail: false).Publish();
        else
            new ToHome(Stars: 0, IsGivenUpGame: false).Publish();
    }
}
