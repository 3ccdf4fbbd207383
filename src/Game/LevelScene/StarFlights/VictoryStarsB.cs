/*
 * Turns a win into the closing star run and the messages that follow it. OnVictoryNewNext feeds
 * the piggy bank and hands the win to OnVictoryNext, which builds a flight on the base class's
 * CountUp or, when the time earned no stars, finishes without one. Both ways publish
 * VictoryStarFinish and VictorySnap. The ad step pauses the shared VictoryTween, which holds back
 * whatever that sequence still has to do.
 */
using Vantrel.Game.Ads;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.LevelScene.Utilities;

namespace Vantrel.Game.LevelScene.StarFlights;

/// <summary>
/// The victory flight that leads to the victory screen: it feeds the piggy bank, pauses for an ad,
/// and announces its end, upon which that screen opens.
/// </summary>
public sealed class VictoryStarsB : VictoryFlight
{
    private const float StarSeconds = 0.133333f;
    private const int PathPoints = 10;
    private const int TutorialLevel = 1;

    /// <summary>Shows an interstitial if one is due, and ends when it has closed.</summary>
    public Func<Task> InterstitialCheck { get; set; } = static () => Advertiser.Instance.InterstitialCheckAsync("home_back");

    protected override void OnMessage(GameUI.Victory victory) => OnVictoryNewNext(victory);

    public void OnVictoryNewNext(GameUI.Victory victory)
    {
        PigBankManager.Default.Feed(victory.MatchedNum);
        OnVictoryNext(victory, delay: true);
    }

    public void OnVictoryNext(GameUI.Victory victory, bool delay)
    {
        var snap = new GameUI.VictorySnap(victory.FinalStars, victory.CountdownStars, victory.Level);
        if (victory.CountdownStars <= 0)
        {
            FinishWithoutFlight(snap, delay);
            return;
        }

        var flight = BuildFlight(victory.FinalStars);
        Logger.Log($"DEBUG-STAR SET STAR from {GameStars.Stars} to {victory.FinalStars}.");
        // The snapshot sits at 2 seconds of the sequence, just after the finish callback at 15 *
        // 0.133333 = 1.999995, so the ad's pause holds it back too.
        if (delay)
            flight.InsertCallback(Delay, snap.Publish).Delay(Delay);
        else
            snap.Publish();
    }

    private void FinishWithoutFlight(GameUI.VictorySnap snap, bool delay)
    {
        // On level 1 both messages wait 2 seconds, even if no delay was asked for; on other levels
        // only the snapshot can be put off.
        if (snap.Level == TutorialLevel)
        {
            Tweens.Sequence().AppendInterval(Delay).AppendCallback(OnStarCompleted).AppendCallback(snap.Publish).Link(Node);
            return;
        }

        OnStarCompleted();
        if (delay)
            Tweens.After(Delay, snap.Publish).Link(Node);
        else
            snap.Publish();
    }

    private Sequence BuildFlight(int finalStars)
    {
        var flight = CountUp(finalStars, MostStars, StarSeconds, StarSeconds);
        for (var index = 0; index < MostStars; index++)
            flight.Insert(index * StarSeconds, GetStarMoveTween(TimerIcon.Node.Position, StarSeconds));
        // The ad starts at 14 * 0.133333, about 1.87 seconds, as the last star sets off, and the
        // pause comes before that star lands.
        return flight
            .InsertCallback((MostStars - 1) * StarSeconds, () => OnAdPreviousCompleted().Detach())
            .InsertCallback(MostStars * StarSeconds, OnStarCompleted);
    }

    protected override Sequence DoStarMove(Image star, float duration)
    {
        var (start, end) = (star.Node.Position, StarsIcon.Node.Position);
        // The curve bends by half the control point's offset: at a distance of 0.5 the control
        // lies 0.55 below the midpoint, and the path dips 0.275.
        var control = (start + end) / 2 - Numbers.Lerp(0.1f, 1, Vector3.Distance(start, end)) * Vector3.UnitY;
        return StarPool.Fly(star, star.Node.MoveAlong(Arcs.Bezier2Path(start, control, end, PathPoints), duration).Ease(Ease.Linear));
    }

    /// <summary>The flight goes on however the ad ends, for nothing else opens the victory screen.</summary>
    private async Task OnAdPreviousCompleted()
    {
        VictoryTween?.Pause();
        try
        {
            new GameUI.VictoryAdShow(IsStart: true).Publish();
            await InterstitialCheck();
        }
        finally
        {
            new GameUI.VictoryAdShow(IsStart: false).Publish();
            VictoryTween?.Play();
        }
    }

    private static void OnStarCompleted() => new GameUI.VictoryStarFinish().Publish();

    public void Test() => OnVictoryNext(TestVictory, delay: false);
}
