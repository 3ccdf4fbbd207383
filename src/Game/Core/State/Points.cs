namespace Vantrel.Game.Core.State;

public interface ICountable
{
    ReadOnlyValue<int> Count { get; }
}

public interface IConsumable
{
    /// <summary>Takes the amount and returns true, or changes nothing when there is too little.</summary>
    bool Consume(int count);
}

/// <summary>A shown count that is never negative. Negative amounts count as 0.</summary>
public class Points : ICountable, IConsumable
{
    private readonly Value<int> _count = new();

    public ReadOnlyValue<int> Count => _count;

    public void Set(int count) => _count.Value = Math.Max(0, count);

    public void Add(int count) => _count.Value += Math.Max(0, count);

    public virtual bool Consume(int count) => Take(_count, count);

    protected static bool Take(Value<int> stock, int count)
    {
        if (stock.Value < count)
            return false;
        stock.Value -= Math.Max(0, count);
        return true;
    }
}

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
