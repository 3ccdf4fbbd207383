using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.UserValue;

/// <summary>One sum of revenue with its conditions. Every change is saved at once.</summary>
internal sealed class Collector(CollectorSetting setting, Outlets outlets)
{
    private readonly RecordFile<UserValueRecord> _record = new(setting.RecordStoragePath);
    private readonly RecordFile<StoredList<UserValueCondition>> _conditions = new(setting.ConditionsStoragePath);

    public string RemoteConfigKey => setting.RemoteConfigKey;

    private double Hours => _record.Data.CurrentSpentHours;

    public void ReplaceConditions(List<UserValueCondition> conditions)
    {
        _conditions.Data.DataList = conditions;
        _conditions.Save();
    }

    public void Bind()
    {
        _record.Data.Init(_conditions.Data.DataList);
        CheckReportTime();
        _record.Save();
    }

    public void Collect(double revenue, int platform)
    {
        _record.Data.RevenueInfos.ForEach(info => info.AddValue(revenue, platform, Hours, outlets));
        _record.Save();
    }

    public void CheckReportTime() => SaveIfAnyChanges(info => info.TrySendStorage(Hours, outlets));

    public void CheckActive(string eventName)
    {
        if (_conditions.Data.DataList.Exists(condition => condition.ActivateEventName == eventName))
            SaveIfAnyChanges(info => info.CheckActive(eventName, Hours, outlets));
    }

    private void SaveIfAnyChanges(Converter<RevenueInfo, bool> change)
    {
        if (_record.Data.RevenueInfos.ConvertAll(change).Contains(true))
            _record.Save();
    }
}
