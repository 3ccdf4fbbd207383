/*
 * Builds the star counter of the level and wires the two ways in which stars fly: GameStars during
 * play, and VictoryStarsB, which is given the stopwatch as well. Both draw from one StarPool and
 * end at the same icon, and both call the same landing action, so a star lands alike wherever it
 * came from.
 */
using Vantrel.Game.Core;
using Vantrel.Game.LevelScene;
using Vantrel.Game.LevelScene.StarFlights;

namespace Vantrel.Content.Stages.Level;

/// <summary>The star counter, the stopwatch beside the clock, and the flights between them.</summary>
internal static class StarHud
{
    private const float PunchSeconds = 0.15f;

    public static void AddTo(LevelStage stage)
    {
        var counter = stage.Hud.Overlay("Stars");
        counter.Pill(921, 108, 230);

        // Stars land in quick succession, so their bursts are kept small, and behind the number.
        var bursts = counter.Shooter(CoreAssets.StarBurst, 0.5f);
        bursts.Node.LocalScale = new Vector3(0.8f);
        var icon = counter.Icon("Star", 822, 104, 104);
        var stopwatch = counter.Icon("Stopwatch", 296, 118, 84).Named("TimerIcon");
        // In the tutorial the stopwatch is hidden but still exists, because VictoryStarsB is given
        // it below in either case.
        stopwatch.Node.SetActive(!stage.IsTutorial);

        var landed = AddLanding(bursts, icon.Node);
        var flights = stage.Flights.Overlay("FlyingStars");
        var pool = flights.Add(new StarPool { StarObjectPool = new(LevelStage.FlyingStarAddress, flights) });
        // X eases in while Y eases out, which bends the path: halfway through the flight a star
        // has covered a quarter of the way across and three quarters of the way up or down.
        var stars = counter.Add(new GameStars
        {
            StarsAmountText = counter.Label("0", 944, 108, 50).Within(140).Named("Amount"),
            StarsIcon = icon,
            StarPool = pool,
            MoveXCurve = new Curve((0, 0), (1, 1, Ease.InQuad)),
            MoveYCurve = new Curve((0, 0), (1, 1, Ease.OutQuad)),
        });
        stars.OnStarsMoveStart.Bind(counter.Add(new StarsAudioPlayer()).PlayStarsSoundEffect);
        stars.OnStarMoveEnd.Bind(landed);
        var victoryStars = counter.Add(new VictoryStarsB { GameStars = stars, StarPool = pool, StarsIcon = icon, TimerIcon = stopwatch });
        victoryStars.OnStarMoveEnd.Bind(landed);
    }

    private static Action AddLanding(ParticleShooter bursts, Node icon)
    {
        // The icon swells to 1.25 in 0.075 seconds and is back at 1 after 0.15.
        var punch = new Timeline(StarScaler.PunchScale, PunchSeconds)
            .Scale((0, 1), (PunchSeconds / 2, 1.25f, Ease.OutQuad), (PunchSeconds, 1, Ease.InQuad));
        var scaler = icon.Add(new StarScaler { Animator = icon.Add(new StatePlayer { States = [punch] }) });
        return () =>
        {
            scaler.DoPunchScale();
            // The position is read at each landing, so the burst follows the icon if the layout
            // moves it.
            bursts.Shoot(icon.Position);
        };
    }
}
