using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.Components;

public interface ICombo
{
    /// <summary>What the next merge is worth; 1 means that there is no combo.</summary>
    ReadOnlyValue<int> ComboCount { get; }

    /// <summary>The seconds left for the next merge.</summary>
    ReadOnlyValue<float> Countdown { get; }

    int MaxComboCount { get; }
    bool IsPaused { set; }
    bool IsFrozen { set; }

    /// <summary>Counts a merge, and returns the seconds granted for the next one.</summary>
    float AddCombo();
}

/// <summary>Counts merges in a row. Each must come within a window that is a little shorter than the one before.</summary>
public sealed class Combo : ICombo, IResettable, IGameComponent, IDisposable
{
    /// <summary>The seconds from the tap that completes a set until its merge is seen to end.</summary>
    public const float MergeSeconds = 0.55f;

    private const int NoCombo = 1;
    private const float ShortestWindow = 1.5f;

    private readonly Value<int> _comboCount = new(NoCombo);
    private readonly Value<float> _countdown;
    private readonly IDisposable _frames;
    private bool _isPaused;

    public Combo(float startTime, float decayTime)
    {
        StartTime = startTime;
        DecayTime = decayTime;
        _countdown = new Value<float>(startTime + decayTime);
        _frames = Observable.EveryUpdate(Frames.Update).Subscribe(_ => RunDown());
    }

    public float StartTime { get; }
    public float DecayTime { get; }
    public ReadOnlyValue<int> ComboCount => _comboCount;
    public ReadOnlyValue<float> Countdown => _countdown;
    public int MaxComboCount { get; private set; } = NoCombo;
    public bool IsFrozen { get; set; }

    public bool IsPaused
    {
        get => _isPaused;
        set
        {
            Log.Info($"ICombo.IsPause {value}");
            _isPaused = value;
        }
    }

    public void Bind(IGame game) { }

    public void OnStart() { }

    private void RunDown()
    {
        if (_isPaused || IsFrozen || _comboCount.Value <= NoCombo)
            return;

        _countdown.Value = MathF.Max(0, _countdown.Value - Clock.Delta);
        if (_countdown.Value == 0)
            _comboCount.Value = NoCombo;
    }

    public float AddCombo()
    {
        var window = MathF.Max(ShortestWindow, StartTime + DecayTime - DecayTime * _comboCount.Value);

        // The countdown is set before the count, because those who watch the count read the countdown when it changes.
        _countdown.Value = window;
        Log.Info($" AddCombo _countdown {window}");
        _comboCount.Value++;
        MaxComboCount = Math.Max(MaxComboCount, _comboCount.Value);

        // A running window has run down a little when the merge is seen to end. A frozen one does not, so it is cut at once.
        return _countdown.Value = IsFrozen ? window - MergeSeconds : window;
    }

    public void OnReset() => Reset();

    public void Reset()
    {
        _isPaused = false;
        _comboCount.Value = NoCombo;
        _countdown.Value = 0;
        MaxComboCount = NoCombo;
        IsFrozen = false;
    }

    public void OnRelease() => Dispose();

    public void Dispose()
    {
        _comboCount.Dispose();
        _countdown.Dispose();
        _frames.Dispose();
    }
}
