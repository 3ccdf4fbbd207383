namespace Vantrel.Game.Core.Haptics;

/// <summary>The vibrator as an asset that the vibration channels share.</summary>
public sealed class ScriptableVibrator : SettingsAsset
{
    public Vibrator Vibrator { get; } = new();

    public void VibrateForGivenDuration(int durationInMilliseconds) => Vibrator.VibrateForGivenDuration(durationInMilliseconds);

    public void CustomVibrate(IReadOnlyList<long> pattern, int repeat) => Vibrator.CustomVibrate(pattern, repeat);

    public void Cancel() => Vibrator.StopVibrate();
}
