using R3;
using Vantrel.Framework.Kernel;

namespace Vantrel.Game.Tracking.Desire;

/// <summary>
/// Works out what chests hold from what the player spends. A share of the gold and props used since the last chest is owed
/// to the player, and chests pay out of that. The more readily the player buys when short, the smaller the share.
/// Every change is saved at once, but for what the chests pay out: see <see cref="CommitPayouts"/>.
/// </summary>
public sealed class Exp16DataTool
{
    private const int RecordedLevels = 100;
    private const int GoldStep = 5;
    private const int MostGold = 30;
    private const int MostProps = 2;

    private static readonly HostLocal<Exp16DataTool> _instance = new(() => new());
    private readonly JsonFile<Exp16Data> _file = new("dynamicResourceStorage");

    private Exp16DataTool()
    {
        LogDesire(Resource.Gold);
        LogDesire(Resource.Props);
    }

    public static Exp16DataTool Instance => _instance.Value;

    /// <summary>The figures of the last chest that was filled, for the analytics event of its opening.</summary>
    public Exp16TrackData TrackData { get; } = new();

    private Exp16Data Data => _file.Data;

    public Observable<double> GoldDesireProperty() => Frames.Watch(() => Math.Round((double)Data.Gold.Desire, 2));

    public Observable<double> PropDesireProperty() => Frames.Watch(() => Math.Round((double)Data.Props.Desire, 2));

    public void AddRecord(int level)
    {
        if (Data.Gold.Has(level) && Data.Props.Has(level))
            return;
        foreach (var resource in (Resource[])[Resource.Gold, Resource.Props])
            if (LedgerOf(resource).TryAdd(level))
                LogInfo($"增加关卡 {level} 的{resource.Word}数据记录");
        while (Data.Gold.Count > RecordedLevels)
        {
            var lowest = Data.Gold.Levels.Min();
            LogInfo($"当前记录数量为{Data.Gold.Count}, 删除第 1 个记录的数据，对应关卡为{lowest}");
            Data.Gold.Remove(lowest);
            Data.Props.Remove(lowest);
        }
        _file.Save();
    }

    public void RecordCoinNotEnough(int level) => RecordShortage(Resource.Gold, level);

    public void RecordPropNotEnough(int level) => RecordShortage(Resource.Props, level);

    private void RecordShortage(Resource resource, int level)
    {
        var ledger = LedgerOf(resource);
        AddRecord(level);
        if (!ledger.TryCount(level, shortages: 1))
        {
            LogInfo($"{resource.Word}不足，关卡 {level} ，没有找到对应数据记录！！！");
            return;
        }
        Save(string.Format(resource.ShortageLine, level, GetRecordRange(), ledger.Shortages));
        LogDesire(resource);
    }

    public void RecordCoinActivelyObtain(int level, SceneForGetPropsAndGold scene) => RecordGain(Resource.Gold, level, scene);

    public void RecordPropActivelyObtain(int level, SceneForGetPropsAndGold scene) => RecordGain(Resource.Props, level, scene);

    private void RecordGain(Resource resource, int level, SceneForGetPropsAndGold scene)
    {
        if (!resource.ActiveScenes.Contains(scene))
        {
            LogInfo($"{resource.Word}获取的场景为 {scene} ,不需要记录{resource.Word}获取次数");
            return;
        }
        var ledger = LedgerOf(resource);
        AddRecord(level);
        if (!ledger.TryCount(level, gains: 1))
        {
            LogInfo($"{resource.Word}获取的场景为 {scene} ,关卡为 {level} ,{resource.Word}获取次数没有记录");
            return;
        }
        Save(string.Format(resource.GainLine, scene, GetRecordRange(), ledger.Gains));
        LogDesire(resource);
    }

    private DesireLedger LedgerOf(Resource resource) => resource == Resource.Gold ? Data.Gold : Data.Props;

    private string GetRecordRange() => $"当前内有 {Data.Gold.Count} 个关卡的记录，从 {Data.Gold.Levels.Min()} 关 --- {Data.Gold.Levels.Max()} 关";

    private void LogDesire(Resource resource)
    {
        var word = resource.Word;
        var ledger = LedgerOf(resource);
        LogInfo($"计算{word}获取意愿：notEnoughCount = {ledger.Shortages}, activeObtainCount = {ledger.Gains}, 最新的{word}获取意愿值为 {ledger.Desire}");
    }

    public void AddCycleCoinUse(int count)
    {
        Data.CycleCoinUse += count;
        Save($"当前周期金币使用量为 {Data.CycleCoinUse - count} ,本次使用后数量为 {Data.CycleCoinUse} ");
    }

    public void AddCyclePropUse(int count)
    {
        Data.CyclePropUse += count;
        Save($"当前周期道具使用量为 {Data.CyclePropUse - count} ,本次使用后数量为 {Data.CyclePropUse} ");
    }

    public static float GetGoldComputePercent(float desire) => Resource.Gold.ShareAt(desire);

    public static float GetPropComputePercent(float desire) => Resource.Props.ShareAt(desire);

    /// <summary>Adds a share of the gold and props used since the last chest to what the player is owed.</summary>
    public void ComputeRewardData()
    {
        Data.CoinsToBeIssued = (float)Math.Round((double)WithShare(Resource.Gold, Data.CoinsToBeIssued, Data.CycleCoinUse), 3);
        Data.PropsToBeIssued = WithShare(Resource.Props, Data.PropsToBeIssued, Data.CyclePropUse);
    }

    private float WithShare(Resource resource, float owed, int used)
    {
        var word = resource.Word;
        var desire = LedgerOf(resource).Desire;
        var share = resource.ShareAt(desire);
        var sum = owed + share * used;
        LogInfo($"应发{word}计算>> {word}使用量 {used} ，当前应发{word}数量 {owed} ，当前{word}获取欲望 {desire} ,当前结算比例 {share}, "
            + $"当前{word}发放量增加 {share * used} ，新的应发{word}数量 {sum}");
        return sum;
    }

    /// <summary>A chest is never empty: it holds one step of gold even when nothing is owed.</summary>
    public int ComputeChestGold()
    {
        var owed = Data.CoinsToBeIssued;
        TrackData.SetCoinToBeIssued(owed);
        var amount = (int)Math.Clamp(MathF.Floor(owed / GoldStep) * GoldStep, GoldStep, MostGold);
        Data.CoinsToBeIssued = Math.Max(0, owed - amount);
        LogInfo(Resource.Gold.PayoutLine(owed, amount, Data.CoinsToBeIssued));
        return amount;
    }

    public int ComputeChestProp()
    {
        var owed = Data.PropsToBeIssued;
        TrackData.SetToolToBeIssued(owed);
        var amount = (int)Math.Clamp(MathF.Floor(owed), 0, MostProps);
        Data.PropsToBeIssued = Math.Max(0, owed - amount);
        LogInfo(Resource.Props.PayoutLine(owed, amount, Data.PropsToBeIssued));
        return amount;
    }

    public void InitTrackData(int coinCount, int toolCount, int levelId)
    {
        TrackData.SetAmount(coinCount, toolCount);
        TrackData.SetConvertRate(GetGoldComputePercent(Data.Gold.Desire), GetPropComputePercent(Data.Props.Desire));
        TrackData.SetLevelId(levelId);
        TrackData.SetCycleUse(Data.CycleCoinUse, Data.CyclePropUse);
    }

    public void ClearCycleData()
    {
        Data.ClearCycleData();
        LogInfo("周期数据已清空，当前周期金币使用量 0 ，当前周期道具使用量 0");
    }

    /// <summary>Saves what is still owed after the chests have paid. The profile, which holds what they paid, is saved before.</summary>
    public void CommitPayouts() => _file.Save();

    private void Save(string logLine)
    {
        _file.Save();
        LogInfo(logLine);
    }

    /// <summary>Writes only in an internal build.</summary>
    public static void LogInfo(string text)
    {
        if (D.IsInnerDebug)
            Log.Info("Exp16Tool >>>> " + text);
    }
}
