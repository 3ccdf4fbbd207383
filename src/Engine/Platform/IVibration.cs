namespace Vantrel.Engine.Platform;

/// <summary>The device's vibration motor.</summary>
public interface IVibration
{
    void Pulse(int milliseconds);

    void Stop();
}
