namespace Vantrel.Mediation.Reporting;

/// <summary>When a format was last requested, triggered and seen, in milliseconds since 1970; 0 means never.</summary>
internal sealed class AdLastActionTime
{
    public long LastReqTime { get; set; }

    public long LastTriggerTime { get; set; }

    public long LastImpTime { get; set; }
}
