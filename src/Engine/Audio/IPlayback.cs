namespace Vantrel.Engine.Audio;

/// <summary>One started clip on the device. Disposing stops it.</summary>
public interface IPlayback : IDisposable
{
    float Gain { set; }
    bool Paused { set; }

    /// <summary>Called once a frame while not paused, with the real time since the last call. False once the clip has ended.</summary>
    bool Continue(float seconds);
}
