namespace Vantrel.Framework.Utilities;

/// <summary>A stored record whose time windows count from the moment at which it was first made.</summary>
public abstract class DatedRecord : IStoredRecord
{
    public DateTime StartDateTime { get; private set; } = Clock.UtcNow;
    public double CurrentSpentHours => (Clock.UtcNow - StartDateTime).TotalHours;

    [Stored] private string StartDateTimeString { get; set; } = "";

    void IStoredRecord.BeforeWrite() => StartDateTimeString = StoredTime.Write(StartDateTime);

    void IStoredRecord.AfterRead() => StartDateTime = StoredTime.Read(StartDateTimeString, StartDateTime);
}
