using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.LevelScene.StarFlights;

/// <summary>The level's star counter. Earned stars fly to it from the merge, and count when they land.</summary>
public sealed class GameStars : MessageListener<GameUI.AddStars>
{
    private readonly TweenContainer _batches = new();

    public required Text StarsAmountText { get; set; }
    public required Image StarsIcon { get; set; }
    public required StarPool StarPool { get; set; }

    /// <summary>The most pictures that fly for one increase.</summary>
    public int MaxStarCount { get; set; } = 8;

    public float StarsAddDuration { get; set; } = 0.5f;
    public float MinAddInterval { get; set; } = 0.2f;
    public required Curve MoveXCurve { get; set; }
    public required Curve MoveYCurve { get; set; }

    /// <summary>Raised with the increase when its first star sets off.</summary>
    public GameEvent<int> OnStarsMoveStart { get; } = new();

    /// <summary>Raised for each star that lands.</summary>
    public GameEvent OnStarMoveEnd { get; } = new();

    /// <summary>What the counter shows.</summary>
    public int Stars
    {
        get;
        set => StarsAmountText.Value = $"{field = value}";
    }

    /// <summary>Whether the counter runs up to a total that includes the stars in flight, which then land without counting.</summary>
    public bool IsRunningUp { get; set; }

    protected override void OnCreate() => Stars = 0;

    protected override void OnMessage(GameUI.AddStars message) => OnAddStarsNext(message);

    public void OnAddStarsNext(GameUI.AddStars message)
    {
        if (message.Earned > 0)
            PlayStarsAddAnimation(message.Earned, message.StartPosition);
        else
            SetStarsAndKillAnimation(message.Stars);
    }

    public void PlayStarsAddAnimation(int stars, Vector3 startPosition)
    {
        var batch = Tweens.Sequence().WhenStarted(() => OnStarsMoveStart.Invoke(stars)).AddTo(_batches);
        var (interval, duration) = EvaluateInterval();
        var (worth, remainder, count) = AverageStars(stars);
        for (var index = 0; index < count; index++)
            batch.Insert(index * interval, CreateStarMoveTween(startPosition, duration, index == count - 1 ? worth + remainder : worth));
    }

    /// <summary>The pace is the same for any number of stars.</summary>
    public (float Interval, float Duration) EvaluateInterval() => (MinAddInterval, StarsAddDuration);

    public (int Worth, int Remainder, int Count) AverageStars(int stars) =>
        stars < MaxStarCount ? (1, 0, stars) : (stars / MaxStarCount, stars % MaxStarCount, MaxStarCount);

    private Sequence CreateStarMoveTween(Vector3 startPosition, float duration, int worth) =>
        DoStarMove(StarPool.RentStar(startPosition, scale: 0, alpha: 1), duration).WhenCompleted(() =>
        {
            if (!IsRunningUp)
                Stars += worth;
            OnStarMoveEnd.Invoke();
        });

    private Sequence DoStarMove(Image star, float duration) =>
        StarPool.Fly(star, star.Node.MoveTo(StarsIcon.Node.Position, duration, MoveXCurve, MoveYCurve));

    public void SetStarsAndKillAnimation(int stars)
    {
        Stars = stars;
        _batches.KillAll();
    }

    protected override void OnDestroy() => _batches.Dispose();
}

/// <summary>Makes the counter's star jump.</summary>
public sealed class StarScaler : Component
{
    public const string PunchScale = "PunchScale";

    public required StatePlayer Animator { get; set; }

    public void DoPunchScale() => Animator.Play(PunchScale);
}

/// <summary>The sound of a merge: the more stars it earns, the higher the note.</summary>
public sealed class StarsAudioPlayer : Component
{
    public void PlayStarsSoundEffect(int stars) => Sounder.PlayAudioGroup("Combos", stars - 1);
}
