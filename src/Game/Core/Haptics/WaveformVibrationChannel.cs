namespace Vantrel.Game.Core.Haptics;

/// <summary>A vibration that is authored as a pattern and played as one pulse.</summary>
public sealed class WaveformVibrationChannel : VibrationChannel
{
    private const int DurationInMilliseconds = 40;

    public IReadOnlyList<long> Pattern { get; set; } = [];

    public int Repeat { get; set; }

    public override void Raise()
    {
        if (EnableChannel.Value)
            ScriptableVibrator.VibrateForGivenDuration(DurationInMilliseconds);
    }

    public void Cancel() => ScriptableVibrator.Cancel();
}
