using R3;

namespace Vantrel.Game.Model.Inventory;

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
