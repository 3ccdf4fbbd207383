/*
 * Keeps a revenue record and its conditions in two files, and passes revenue, events and time
 * checks on to the record. To replace the conditions, call DeleteConditions, AddConditions and
 * CommitConditions, then Bind to hand the new list to the record.
 */
using Vantrel.Framework.Analytics;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.UserValue;

/// <summary>One sum of revenue with its conditions. Every change is saved at once.</summary>
internal sealed class Collector(string recordPath, string conditionsPath, Outlets outlets)
{
    private RecordFile<UserValueRecord> RecordStorage { get; } = new(recordPath);

    private RecordFile<UserValueConditions> ConditionsStorage { get; } = new(conditionsPath);

    /// <summary>
    /// Changes the list in memory only; CommitConditions writes it.
    /// </summary>
    public void DeleteConditions() => ConditionsStorage.Data.DataList.Clear();

    public void AddConditions(IEnumerable<UserValueCondition> conditions) => ConditionsStorage.Data.DataList.AddRange(conditions);

    public void CommitConditions() => ConditionsStorage.Save();

    public void Bind()
    {
        RecordStorage.Data.Init(ConditionsStorage.Data.DataList);
        RecordStorage.Data.CheckReportTime(outlets);
        // Saves whatever the check returned, so that the effects of Init are stored too.
        CommitRecord();
    }

    public void Collect(double revenue, int platform)
    {
        RecordStorage.Data.AddValue(revenue, platform, outlets);
        CommitRecord();
    }

    public void CheckReportTime()
    {
        // The result tells whether there is something to save, which spares a write on idle
        // checks.
        if (RecordStorage.Data.CheckReportTime(outlets))
            CommitRecord();
    }

    public void CheckActive(string eventName)
    {
        if (RecordStorage.Data.CheckActive(eventName, outlets))
            CommitRecord();
    }

    private void CommitRecord() => RecordStorage.Save();
}
