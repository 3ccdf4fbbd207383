namespace Vantrel.Game.Core.Widgets;

/// <summary>The victory screen's bar: a pointer sweeps over fields of multipliers until it is stopped.</summary>
public sealed class MultipleBar : IResettable, IDisposable
{
    private const int FirstMultiple = 2;

    private Tween? _pointerTween;
    private bool _confirmed;

    public required IReadOnlyList<MultipleRange> MultipleRanges { get; init; }

    /// <summary>The anchored x to which the pointer sweeps from where it stands.</summary>
    public float Range { get; init; }

    /// <summary>The seconds of one sweep.</summary>
    public float TotalTime { get; init; }

    public required Rect Pointer { get; init; }

    /// <summary>The multiplier under the pointer.</summary>
    public Value<int> Multiple { get; set; } = new(FirstMultiple);

    public void Start()
    {
        var fromTheRight = MultipleRanges.OrderByDescending(field => field.Range).ToArray();
        var least = fromTheRight.Min(field => field.Multiple);
        _pointerTween = Pointer.AnchoredMoveXTo(Range, TotalTime).Ease(Ease.InOutQuad).LoopForever(LoopKind.Yoyo)
            .WhenUpdated(() => Multiple.Value = Math.Max(least, MultipleAt(fromTheRight, Pointer.AnchoredPosition.X)));
    }

    private static int MultipleAt(MultipleRange[] fromTheRight, float x)
    {
        foreach (var field in fromTheRight)
        {
            if (field.Range <= x)
                return field.Multiple;
        }

        return 0;
    }

    /// <summary>Stops the pointer and tells the multiplier under it.</summary>
    public int Confirm()
    {
        if (_pointerTween is null)
            Log.Error("_pointerTween is null，检查是否没有调用Start或者组件已经释放 ");
        _confirmed = true;
        _pointerTween?.Pause();
        return Multiple.Value;
    }

    public void Continue()
    {
        if (_confirmed)
            _pointerTween?.Play();
        _confirmed = false;
    }

    public void Reset() { }

    public void Dispose()
    {
        Multiple.Dispose();
        _pointerTween?.Kill();
        _pointerTween = null;
    }

    /// <summary>A multiplier and the pointer's anchored x from which it applies.</summary>
    public readonly record struct MultipleRange(float Range, int Multiple);
}
