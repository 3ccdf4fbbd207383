/*
 * Logs the request, then pulses if the duration is above zero and the switch is on. Vibrator plays
 * 5 ms whether 40 or 400 is asked for.
 */
namespace Vantrel.Game.Core.Haptics;

/// <summary>A single pulse.</summary>
public sealed class OneShotVibrationChannel : VibrationChannel
{
    public int DurationInMilliseconds { get; set; }

    public override void Raise() => Raise(DurationInMilliseconds);

    public void Raise(int duration)
    {
        Log.Info($"VibrationTime={duration} vibratorSwitch={EnableChannel.Value}");
        if (duration > 0 && EnableChannel.Value)
            ScriptableVibrator.VibrateForGivenDuration(duration);
    }
}
