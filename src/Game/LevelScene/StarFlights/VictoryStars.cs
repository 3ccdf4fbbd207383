using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.LevelScene.StarFlights;

/// <summary>
/// The plain victory flight: one star for each that the time has earned. Its end opens no screen. Nothing in the game uses it.
/// </summary>
public sealed class VictoryStars : VictoryFlight
{
    private const float SpreadSeconds = 1.8f;
    private const float FlightSeconds = 0.2f;

    public required Curve MoveXCurve { get; set; }
    public required Curve MoveYCurve { get; set; }

    protected override void OnMessage(GameUI.Victory victory) => OnVictoryNext(victory);

    public void OnVictoryNext(GameUI.Victory victory)
    {
        if (victory.CountdownStars < 1)
            return;

        var count = Math.Min(MostStars, victory.CountdownStars);
        var interval = SpreadSeconds / Math.Max(count - 1, 1);
        var sequence = CountUp(victory.FinalStars, count, interval, FlightSeconds).Delay(Delay);
        for (var index = 0; index < count; index++)
            sequence.Insert(index * interval, GetStarMoveTween(TimerIcon.Node.Position, FlightSeconds));
    }

    protected override Sequence DoStarMove(Image star, float duration) =>
        StarPool.Fly(star, star.Node.MoveTo(StarsIcon.Node.Position, duration, MoveXCurve, MoveYCurve));

    public void Test() => OnVictoryNext(TestVictory);
}
