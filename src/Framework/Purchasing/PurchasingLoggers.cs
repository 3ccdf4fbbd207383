using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.Purchasing;

/// <summary>The module's logger, through which those of the stores write too.</summary>
internal static class PurchasingLogger
{
    private static readonly HostLocal<ILogger> _instance = new(() => ModuleLogger.For<PurchasingSetting>("D_PURCHASING"));

    public static ILogger Instance => _instance.Value;
}

internal sealed class GoogleLogger(GoogleSetting? setting) : LoggerBase(PurchasingLogger.Instance, "GOOGLE", setting);

internal sealed class DebugLogger() : LoggerBase(PurchasingLogger.Instance, "DEBUG", new());
