namespace Vantrel.Game.Core.State;

/// <summary>How many chests of one kind wait, and how full the next one is.</summary>
public sealed class ChestPresentation : Points
{
    private readonly Value<float> _progress = new();

    public ReadOnlyValue<float> Progress => _progress;

    public int CurrentProgress { get; private set; }

    public int TotalProgress { get; private set; }

    public void SetCount(int count) => Set(count);

    public void SetProgress(int current, int total)
    {
        TotalProgress = Math.Max(0, total);
        CurrentProgress = Math.Clamp(current, 0, TotalProgress);
        _progress.Value = CalculateProgress();
    }

    public float CalculateProgress() => TotalProgress == 0 ? 0 : (float)CurrentProgress / TotalProgress;
}
