namespace Vantrel.Game.Home.Bars;

/// <summary>A bar or ring of the home screen that one value drives.</summary>
public abstract class ProgressBar : Component
{
    /// <summary>From 0 to 1.</summary>
    public float Progress
    {
        get => OnGetProgress();
        set => OnProgressUpdate(value);
    }

    protected abstract void OnProgressUpdate(float value);

    protected abstract float OnGetProgress();
}
