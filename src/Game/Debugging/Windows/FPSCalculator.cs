namespace Vantrel.Game.Debugging.Windows;

/// <summary>The mean frame rate over the last stretch of at least a second.</summary>
public sealed class FPSCalculator
{
    private int _frameNumber;
    private double _lastShowFPSTime;

    public int FPS { get; private set; }

    public void UpdateEvent()
    {
        _frameNumber++;
        var elapsed = Clock.RealTime - _lastShowFPSTime;
        if (elapsed >= 1)
            (FPS, _frameNumber, _lastShowFPSTime) = ((int)(_frameNumber / elapsed), 0, Clock.RealTime);
    }
}
