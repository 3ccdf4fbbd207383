namespace Vantrel.Game.Model;

/// <summary>Passes on the progress of a loading task from any thread to the main one, never falling and never above 1.</summary>
public sealed class LoadingProgress(Action<float> onReport) : IProgress<float>
{
    private float _last;

    public void Report(float value)
    {
        var progress = _last = Math.Clamp(value, _last, 1);
        MainThread.Post(() => onReport(progress));
    }
}
