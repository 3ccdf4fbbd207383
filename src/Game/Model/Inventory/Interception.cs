using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Model.Functions;

namespace Vantrel.Game.Model.Inventory;

/// <summary>A command that is enabled only while its subclass allows it.</summary>
public abstract class Interception : Function
{
    private readonly Value<bool> _isAllowed;

    protected Interception() : this(new Value<bool>(true))
    {
    }

    private Interception(Value<bool> isAllowed) : base(isAllowed) => _isAllowed = isAllowed;

    public string Name { get; set; } = "";

    protected void Allow(bool isAllowed) => _isAllowed.Value = isAllowed;

    protected override void OnDispose() => Logger.Log($"{Name} Dispose");
}

/// <summary>A command that can run only so many times, such as the bonus rewards of a chest.</summary>
public sealed class FrequencyInterception : Interception
{
    private readonly int _maximumTimes;
    private int _executeTimes;

    public FrequencyInterception(int maximumTimes)
    {
        _maximumTimes = maximumTimes;
        Allow(maximumTimes > 0);
    }

    /// <summary>The number of each run, from 1.</summary>
    public Observable<int> Runs => Executed.Select(_ => _executeTimes);

    public IDisposable SubscribeOn(int times, Action? action) => Runs.Where(run => run == times).Subscribe(_ => action?.Invoke());

    protected override void Run() => Allow(++_executeTimes < _maximumTimes);
}
