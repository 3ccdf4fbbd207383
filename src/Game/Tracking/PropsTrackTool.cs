using Vantrel.Framework.Sdks;
using Vantrel.Game.Core;

namespace Vantrel.Game.Tracking;

/// <summary>A prop's name in events.</summary>
public enum NameForProps { Hint, Shuffle, BoxAdder, BoosterUFO, BoosterExtraTime }

/// <summary>
/// Facts about the running level. The model and the screens note them here, for analytics events that are sent elsewhere.
/// </summary>
public sealed class PropsTrackTool
{
    private static readonly HostLocal<PropsTrackTool> _instance = new(() => new());
    private int _fieldModelCount;

    public static PropsTrackTool Instance => _instance.Value;

    public bool IsUsedBoostUFO { get; set; }
    public bool IsUseBoostExtraTime { get; set; }
    public bool IsUsedBoxAdder { get; set; }

    /// <summary>The kinds with at least two items in the slot bar, at the last insert.</summary>
    public int BoxPairNum { get; set; }

    /// <summary>The items in the slot bar, at the last insert.</summary>
    public int SnapSlotCount { get; set; }
    public int TimeRemain { get; set; }

    public void UpdateFieldModelCount(int count) => _fieldModelCount = count;

    public void Clear()
    {
        IsUsedBoostUFO = IsUseBoostExtraTime = IsUsedBoxAdder = false;
        BoxPairNum = SnapSlotCount = TimeRemain = _fieldModelCount = 0;
    }

    public int GetBoxRemainCount() => (IsUsedBoxAdder ? SlotCapacity.WithExtraSlot : SlotCapacity.Standard) - SnapSlotCount;

    public EventParameter GetFieldModelCount(bool isAdd3 = false) => ("field_model_count", _fieldModelCount + (isAdd3 ? 3 : 0));
    public EventParameter GetCoinCurrentParam(int count) => ("current", count);
    public EventParameter GetToolCountParam(int count) => ("current", count);
    public EventParameter GetToolNameParam(NameForProps name) => ("tool_name", name);
    public EventParameter GetBoxRemainParam() => ("box_remain", GetBoxRemainCount());
    public EventParameter GetBoxPairNumParam() => ("box_pair_num", BoxPairNum);
    public EventParameter GetUseBoosterParam() => ("use_booster", GetIsUsedBoosterFlg());
    public EventParameter GetTimeRemainParam() => ("time_remain", TimeRemain);
    public EventParameter GetPlayedCountsParam(int count) => ("played_counts", count);
    public EventParameter GetAmountParam(int amount) => ("amount", amount);

    private int GetIsUsedBoosterFlg() => IsUsedBoostUFO || IsUseBoostExtraTime ? 1 : 0;
}
