namespace Vantrel.Engine.Platform.StandIns;

/// <summary>A computer has no motor. This one counts what it was asked for.</summary>
public sealed class StillVibration : IVibration
{
    public int Pulses { get; private set; }

    public int LastMilliseconds { get; private set; }

    public int Stops { get; private set; }

    public void Pulse(int milliseconds)
    {
        Pulses++;
        LastMilliseconds = milliseconds;
    }

    public void Stop() => Stops++;
}
