using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.LevelScene.StarFlights;

/// <summary>After a win, turns the time that is left into stars that fly from the stopwatch to the counter.</summary>
public abstract class VictoryFlight : MessageListener<GameUI.Victory>
{
    protected const int MostStars = 15;

    /// <summary>The pause in which the last merge and its confetti play out.</summary>
    protected const float Delay = 2;

    private const float WaitingScale = 1.4f;

    public required GameStars GameStars { get; set; }
    public required StarPool StarPool { get; set; }
    public required Image StarsIcon { get; set; }
    public required Image TimerIcon { get; set; }

    /// <summary>Raised for each star that lands.</summary>
    public GameEvent OnStarMoveEnd { get; } = new();

    protected Sequence? VictoryTween { get; private set; }

    /// <summary>A made-up win, to watch the flight without playing.</summary>
    protected static GameUI.Victory TestVictory => new(FinalStars: 100, CountdownStars: 20, Level: 2, MatchedNum: 1);

    /// <summary>Begins the sequence with the counter's run to its final value, and the rising chimes.</summary>
    protected Sequence CountUp(int finalStars, int starCount, float interval, float flightSeconds)
    {
        var sequence = VictoryTween = Tweens.Sequence().Link(Node);
        return sequence
            .Append(Tweens.To(() => GameStars.Stars, SetStarAmountText, finalStars, (starCount - 1) * interval + flightSeconds)
                .WhenStarted(() => GameStars.IsRunningUp = true)
                .WhenKilled(() => GameStars.IsRunningUp = false))
            .InsertCallback(flightSeconds, () => PlayTimeStarAudio(starCount))
            .WhenKilled(() => VictoryTween = VictoryTween == sequence ? null : VictoryTween);
    }

    private void SetStarAmountText(int value) => GameStars.Stars = value;

    private void PlayTimeStarAudio(int starCount) => Sounder.Instance.RepeatPlay(Sounder.GetAudioGroup("TimeStar"), starCount, Token);

    protected Sequence GetStarMoveTween(Vector3 starPosition, float duration) =>
        DoStarMove(StarPool.RentStar(starPosition, WaitingScale, alpha: 0), duration).WhenCompleted(OnStarMoveEnd.Invoke);

    protected abstract Sequence DoStarMove(Image star, float duration);
}
