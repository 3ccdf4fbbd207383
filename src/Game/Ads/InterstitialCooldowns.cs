using Vantrel.Game.Tracking;

namespace Vantrel.Game.Ads;

/// <summary>The three cool-downs between interstitials. Outside group B of experiment 12 only the one of 75 seconds counts.</summary>
internal sealed class InterstitialCooldowns
{
    private const float LowExitRate = 0.1f;
    private const float HighExitRate = 0.3f;

    private readonly Cooldown _timer = new(75, "_sharedCanExecute");
    private readonly Cooldown _timerForCD30 = new(30, "_sharedCanExecuteForCD30");
    private readonly Cooldown _timerForCD150 = new(150, "_shardCanExecuteForCD150");

    /// <summary>
    /// The cool-down that decides whether an interstitial may show. In group B it is chosen by how often the player has left the
    /// game during an interstitial.
    /// </summary>
    public Cooldown Current
    {
        get
        {
            if (!IsCanStartMultiExecute())
                return _timer;
            var exitRate = Exp12Tool.Instance.GetInterstitialExitRate();
            Exp12Tool.LogInfo($"当前的插屏广告退出率为：{exitRate}");
            return exitRate < LowExitRate ? _timerForCD30 : exitRate < HighExitRate ? _timerForCD150 : _timer;
        }
    }

    private List<Cooldown> InUse => IsCanStartMultiExecute() ? [_timer, _timerForCD30, _timerForCD150] : [_timer];

    private static bool IsCanStartMultiExecute() => LocalGroupUtils.IsExp12GroupB();

    public void Init() => InUse.ForEach(cooldown => cooldown.Init());

    public void Execute() => InUse.ForEach(cooldown => cooldown.Execute());
}
