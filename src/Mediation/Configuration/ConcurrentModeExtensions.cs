namespace Vantrel.Mediation.Configuration;

public static class ConcurrentModeExtensions
{
    /// <summary>Whether the mode has the Admob price ladder, the dynamic floor and held-back bids.</summary>
    public static bool IsCsV10Plus(this ConcurrentMode mode) => mode is ConcurrentMode.CsV10 or ConcurrentMode.CsV11;
}
