namespace Vantrel.Game.Core.State;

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
