using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.KeyValues;
using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.Ads;

/// <summary>Remembers, for the last twenty interstitials, whether the player came back from them.</summary>
public sealed class Exp12Tool
{
    private const string StateKey = "Key_Interstitial_State";
    private const string Left = "a";
    private const string CameBack = "b";
    private const int Remembered = 20;

    private static readonly HostLocal<Exp12Tool> _instance = new(() => new Exp12Tool());

    private readonly List<string> _stateQueue;

    private Exp12Tool()
    {
        _stateQueue = [.. Storage.GetTextArray(StateKey, []).Where(state => state.Length > 0).TakeLast(Remembered)];
        LogInfo($"广告数据初始化：_showInterstitialCount = {_stateQueue.Count}，_successInterstitialCount = {Count(CameBack)}");
    }

    public static Exp12Tool Instance => _instance.Value;

    public IPreferenceArchive Storage { get; } = Archives.GetArchive<IPreferenceArchive>("exp_12_tool");

    public static void LogInfo(string text)
    {
        if (OrrinRuntime.IsDebugPackage())
            Log.Info("Exp12Tool >>> " + text);
    }

    /// <summary>
    /// Records an interstitial as one during which the player left the game, until its success is reported. If the player does quit
    /// during the ad, the stored record is then already right.
    /// </summary>
    public void AddInterstitialShowCount()
    {
        if (_stateQueue.Count >= Remembered)
            _stateQueue.RemoveAt(0);
        _stateQueue.Add(Left);
        Save();
        LogInfo($"插屏广告展示次数更新：_showInterstitialCount = {_stateQueue.Count}");
    }

    public void AddInterstitialSuccessCount()
    {
        if (_stateQueue.Count == 0)
            return;
        _stateQueue[^1] = CameBack;
        Save();
        LogInfo($"插屏广告展示返回次数更新：_successInterstitialCount = {Count(CameBack)}");
    }

    public float GetInterstitialExitRate()
    {
        var left = Count(Left);
        var all = _stateQueue.Count;
        LogInfo($"广告展示次数 _showInterstitialCount = {all}，广告展示后返回次数 _successInterstitialCount = {all - left},offset = {left}");
        return left == 0 ? 0 : (float)left / all;
    }

    private int Count(string state) => _stateQueue.Count(entry => entry == state);

    private void Save() => Storage.SetTextArray(StateKey, [.. _stateQueue]);
}
