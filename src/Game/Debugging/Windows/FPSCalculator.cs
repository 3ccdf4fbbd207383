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
        {
            FPS = (int)(_frameNumber / elapsed);
            _frameNumber = 0;
            _lastShowFPSTime = Clock.RealTime;
        }
    }
}
