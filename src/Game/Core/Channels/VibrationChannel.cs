namespace Vantrel.Game.Core.Channels;

/// <summary>A vibration that is felt only while the player's switch is on.</summary>
public abstract class VibrationChannel : SettingsAsset
{
    /// <summary>By default the shared one.</summary>
    public ScriptableVibrator ScriptableVibrator { get => field ??= Assets.Require<ScriptableVibrator>(CoreAssets.VibratorAddress); set; }

    /// <summary>By default the switch of the settings screen.</summary>
    public BoolReactiveChannel EnableChannel { get => field ??= CoreAssets.VibrationSwitch; set; }

    public abstract void Raise();
}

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

/// <summary>A vibration that is authored as a pattern and played as one pulse. Nothing in the game uses it.</summary>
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

/// <summary>The vibrator as an asset that the vibration channels share.</summary>
public sealed class ScriptableVibrator : SettingsAsset
{
    public Vibrator Vibrator { get; } = new();

    public void VibrateForGivenDuration(int durationInMilliseconds) => Vibrator.VibrateForGivenDuration(durationInMilliseconds);

    public void CustomVibrate(IReadOnlyList<long> pattern, int repeat) => Vibrator.CustomVibrate(pattern, repeat);

    public void Cancel() => Vibrator.StopVibrate();
}

/// <summary>Drives the vibration motor. Every vibration is the same short pulse, whatever was asked for.</summary>
public sealed class Vibrator
{
    private const int PulseMilliseconds = 5;

    public static IVibration Motor => Devices.Get<IVibration>(static () => new StillVibration());

    public void VibrateForGivenDuration(int durationInMilliseconds) => Motor.Pulse(PulseMilliseconds);

    public void CustomVibrate(IReadOnlyList<long> pattern, int repeat) => Motor.Pulse(PulseMilliseconds);

    public void StopVibrate() => Motor.Stop();
}
