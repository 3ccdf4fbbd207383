using R3;

namespace Vantrel.Game.Ads;

/// <summary>
/// A timer on real time. While it runs it is neither restarted nor extended, and before <see cref="Init"/> it never runs.
/// </summary>
internal sealed class Cooldown(int seconds, string flagName)
{
    private readonly AsyncCommand _command = new();
    private double _startedAt;

    public int Seconds => seconds;

    public void Init()
    {
        _command.Subscribe(_ =>
        {
            _startedAt = Clock.RealTime;
            return Wait.RealSeconds(seconds);
        });
        Execute();
        _command.CanExecute.Subscribe(idle => Exp12Tool.LogInfo($"Interstitial CD {seconds}s Change => {idle}"));
    }

    public void Execute() => _command.Execute();

    /// <summary>Whether an interstitial may be shown now. Internal builds log the reason.</summary>
    public bool Admits(bool skip)
    {
        var idle = _command.CanExecute.Value;
        var cooled = (int)(Clock.RealTime - _startedAt);
        Exp12Tool.LogInfo(idle ? $"CD时间为：{seconds}, 此时插屏广告已冷却{cooled}秒，可以展示广告" : $"CD时间为：{seconds},  此时插屏广告已冷却{cooled}秒，不满足 CD 条件，不可以展示广告");
        Exp12Tool.LogInfo(idle || skip ? $"CD时间为：{seconds}s，即将进行插屏广告 Trigger" : $"CD时间为：{seconds}s，此时{flagName}值为 false");
        return idle || skip;
    }
}
