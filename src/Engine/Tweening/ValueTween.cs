namespace Vantrel.Engine.Tweening;

/// <summary>Takes one value from where it stands at the start to an end value.</summary>
public sealed class ValueTween<T>(object? target, Func<T> read, Action<T> write, T end, float duration, Func<T, T, float, T> blend)
    : Tween(target, Ease.OutQuad)
{
    private T _start = end;
    private T _end = end;
    private bool _hasFixedStart;

    public override float Duration { get; } = Math.Max(0, duration);

    /// <summary>Sets this value at once and starts from it.</summary>
    public ValueTween<T> From(T start)
    {
        _start = start;
        _hasFixedStart = true;
        write(start);
        return this;
    }

    /// <summary>Sets the end value at once and runs back to the value found now.</summary>
    public ValueTween<T> From()
    {
        var start = _end;
        _end = read();
        return From(start);
    }

    private protected override void ReadStart()
    {
        if (!_hasFixedStart)
            _start = read();
    }

    private protected override void Show(float progress, int roundsBefore, Pass pass) =>
        write(blend(_start, _end, roundsBefore + progress));
}
