namespace Vantrel.Engine.Tweening;

/// <summary>A number at a time, reached from the key before it with the given ease.</summary>
public readonly record struct CurveKey(float Time, float Value, Ease Ease = Ease.Linear)
{
    public static implicit operator CurveKey((float Time, float Value) key) => new(key.Time, key.Value);

    public static implicit operator CurveKey((float Time, float Value, Ease Ease) key) => new(key.Time, key.Value, key.Ease);
}

/// <summary>Keyed numbers: linear between keys unless authored otherwise; beyond the outer keys their values hold.</summary>
public sealed class Curve
{
    private readonly CurveKey[] _keys;

    public Curve(params IEnumerable<CurveKey> keys) => _keys = [.. keys.OrderBy(key => key.Time)];

    public IReadOnlyList<CurveKey> Keys => _keys;

    public static Curve Constant(float value) => new((0, value));

    public static Curve Linear(float startTime, float startValue, float endTime, float endValue) =>
        new((startTime, startValue), (endTime, endValue));

    /// <summary>A curve that comes to rest at every key.</summary>
    public static Curve Smooth(params (float Time, float Value)[] keys) =>
        new(keys.Select(key => new CurveKey(key.Time, key.Value, Ease.InOutSine)));

    public float Evaluate(float time)
    {
        if (_keys.Length == 0)
            return 0;
        if (time <= _keys[0].Time)
            return _keys[0].Value;
        for (var index = 1; index < _keys.Length; index++)
        {
            var from = _keys[index - 1];
            var to = _keys[index];
            if (time < to.Time)
                return float.Lerp(from.Value, to.Value, to.Ease.At((time - from.Time) / (to.Time - from.Time)));
        }

        return _keys[^1].Value;
    }
}
