namespace Vantrel.Mediation.Records.Revenue;

/// <summary>How an ad reached its holder: as the winner of its session, or otherwise.</summary>
public enum DispatchSource { Unknown, Result }
