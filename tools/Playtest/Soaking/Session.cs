namespace Vantrel.Playtest.Soaking;

/// <summary>
/// What the actors of a soak share: the game, their dice, the time played over all restarts, and a diary of what they did.
/// </summary>
internal sealed class Session(Playthrough game, int seed)
{
    private const int DiaryLength = 30;

    private readonly Queue<string> _diary = [];
    private readonly Random _dice = new(seed);

    public Playthrough Game => game;

    /// <summary>Only time in which frames ran: a night with the game closed adds nothing.</summary>
    public TimeSpan Played { get; private set; }

    public double FrameSeconds { get; set; } = 1.0 / 60;

    public IReadOnlyList<string> LastActions => [.. _diary];

    /// <summary>The scenes and routes in which anything was done.</summary>
    public SortedSet<string> Screens { get; } = [];

    public bool Chance(double share) => _dice.NextDouble() < share;

    public double Between(double least, double most) => least + (most - least) * _dice.NextDouble();

    public T OneOf<T>(params IReadOnlyList<T> options) => options[_dice.Next(options.Count)];

    public Vector2 AnyPoint() => Screen.Size * new Vector2((float)Between(-0.02, 1.02), (float)Between(-0.02, 1.02));

    public void Note(string action)
    {
        var screen = $"{game.Scene}{game.Route}";
        Screens.Add(screen);
        _diary.Enqueue($"{Played.TotalSeconds:0.00} s  {screen}: {action}");
        if (_diary.Count > DiaryLength)
            _diary.Dequeue();
    }

    /// <summary>Queues a tap, which the next frame works off.</summary>
    public void Tap(Element control)
    {
        Note($"tap {control.Node.Parent?.Name}/{Sight.Describe(control)}");
        InputQueue.Current.Tap(Sight.Middle(control));
    }

    /// <summary>Runs at least one frame.</summary>
    public void Wait(double seconds = 0)
    {
        var end = Played + TimeSpan.FromSeconds(seconds);
        do
        {
            Played += TimeSpan.FromSeconds(FrameSeconds);
            game.RunOneFrame(FrameSeconds);
        }
        while (Played < end);
    }
}
