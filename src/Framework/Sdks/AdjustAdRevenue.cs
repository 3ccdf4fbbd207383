namespace Vantrel.Framework.Sdks;

/// <summary>What one ad impression paid, for attribution.</summary>
public sealed record AdjustAdRevenue(string Source, float Revenue, string? Currency, string? Network, string? Unit, string? Placement);
