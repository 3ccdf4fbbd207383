using R3;
using Vantrel.Game.Model.Functions;

namespace Vantrel.Game.Boosters.Tips;

/// <summary>Counts idle time and runs a function once when it is up. Only <see cref="Clear"/> begins a new period.</summary>
public sealed class TipsTimeController : IDisposable
{
    private readonly SerialSlot _counting = new();
    private float _totalTime;

    public IFunction? Function { get; set; }
    public bool IsPaused { get; set; }

    public void Start(float dueTime) => _counting.Current ??= Observable.EveryUpdate(Frames.AfterUpdate).Subscribe(_ => Count(dueTime));

    private void Count(float dueTime)
    {
        if (IsPaused || _totalTime > dueTime)
            return;
        _totalTime += Clock.Delta;
        if (_totalTime > dueTime)
            Function?.Execute();
    }

    public void Clear() => _totalTime = 0;

    public void Stop() => _counting.Clear();

    public void Dispose() => Stop();
}
