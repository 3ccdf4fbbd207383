using Vantrel.Desktop.Windowing;

namespace Vantrel.Desktop.Tests;

/// <summary>A monitor and the driver of a graphics card, on a clock of their own. A frame is seen from a refresh on.</summary>
internal sealed class SimulatedScreen(float rate) : IPacedScreen
{
    /// <summary>No system tells a monitor's rate exactly.</summary>
    private const double Inexactness = 1.001;

    private readonly List<double> _shownAt = [];
    private double _now;
    private double _slept;
    private double _waited;
    private int _interval = 1;

    public bool NeverWaits { get; init; }

    /// <summary>Whether it waits for the refresh as soon as it is to show a frame.</summary>
    public bool WaitsToShow { get; init; }

    /// <summary>So many seconds apart the system looks whether the processor is busy, and counts all of them or none.</summary>
    public double ProcessorStep { get; init; } = 1e-6;

    /// <summary>Of the monitor whose refreshes the driver counts.</summary>
    public double CountedRate { get; init; } = rate * Inexactness;

    /// <summary>The share of the time in which the driver has kept a processor core busy with waiting.</summary>
    public double WaitedShare => _waited / _now;

    /// <summary>For how many refreshes each frame stayed in sight.</summary>
    public IEnumerable<int> Stays => _shownAt.Zip(_shownAt.Skip(1), (shown, next) => (int)Math.Round((next - shown) * CountedRate));

    public TimeSpan Now => TimeSpan.FromSeconds(_now);
    public TimeSpan ProcessorTime => TimeSpan.FromSeconds(InSteps(_now) - _slept);
    public float RefreshRate => rate;
    public int MostCounted => int.MaxValue;

    public void Draw(double seconds) => _now += seconds;

    public void Show()
    {
        var next = (Math.Floor(_now * CountedRate) + 1) / CountedRate;
        if (!NeverWaits && _shownAt.Count > 0)
            next = Math.Max(next, _shownAt[^1] + _interval / CountedRate);
        _shownAt.Add(next);
        if (WaitsToShow)
            Finish();
    }

    public void Sleep(TimeSpan time)
    {
        var seconds = time.TotalSeconds + 0.0001;
        _slept += InSteps(_now + seconds) - InSteps(_now);
        _now += seconds;
    }

    public void WaitForRefreshes(int count) => _interval = count;

    public void Finish()
    {
        var left = NeverWaits ? 0 : Math.Max(0, _shownAt[^1] - _now);
        _waited += left;
        _now += left;
    }

    private double InSteps(double time) => Math.Floor(time / ProcessorStep) * ProcessorStep;
}
