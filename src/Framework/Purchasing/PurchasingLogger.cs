using Vantrel.Framework.Kernel.Reporting;

namespace Vantrel.Framework.Purchasing;

/// <summary>The module's logger, through which those of the stores write too.</summary>
internal static class PurchasingLogger
{
    private static readonly HostLocal<ILogger> _instance = new(() => ModuleLogger.For<PurchasingSetting>("D_PURCHASING"));

    public static ILogger Instance => _instance.Value;
}
