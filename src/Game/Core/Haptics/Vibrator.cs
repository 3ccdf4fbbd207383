namespace Vantrel.Game.Core.Haptics;

/// <summary>Drives the vibration motor. Every vibration is the same short pulse, whatever was asked for.</summary>
public sealed class Vibrator
{
    private const int PulseMilliseconds = 5;

    public static IVibration Motor => Devices.Get<IVibration>(static () => new StillVibration());

    public void VibrateForGivenDuration(int durationInMilliseconds) => Motor.Pulse(PulseMilliseconds);

    public void CustomVibrate(IReadOnlyList<long> pattern, int repeat) => Motor.Pulse(PulseMilliseconds);

    public void StopVibrate() => Motor.Stop();
}
