using Vantrel.Content.Shop.Tables;
using Vantrel.Framework.Analytics;
using Vantrel.Framework.CoreEvents;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;
using Vantrel.Framework.RemoteConfig;
using Vantrel.Framework.UserValue;

namespace Vantrel.Content.Configuration;

/// <summary>
/// The settings of the framework's kernel, modules and extensions, and the texts that configure experiments and log files.
/// </summary>
public static class FrameworkSettings
{
    private const LogLevel Problems = LogLevel.Warn | LogLevel.Error | LogLevel.Fatal;

    public static void Register()
    {
        Register(() => new CoreSetting(), Problems);
        Register(() => new RemoteConfigSetting(), Problems);
        Register(StoreProducts.Setting, Problems);
        Register(() => new CoreEventSetting(), Problems);
        Register(() => new UserValueEventSetting(), Problems);
        // Warnings are left out here, because the sinks warn about every event that has to wait for them to start.
        Register(Analysis, Problems & ~LogLevel.Warn);
        Assets.Register("ExperimentSettings", () => ContentFiles.Text("Configuration/ExperimentSettings.json"));
        Assets.Register("LoggerFilter", () => ContentFiles.Text("Configuration/LoggerFilter.json"));
    }

    private static AnalysisSetting Analysis() => new()
    {
        AdjustSetting = new() { AppToken = "local" },
        PrivacySetting = new() { PrivacyType = PrivacyType.AgreeOrRefused },
    };

    /// <summary>
    /// The given log level holds in a shipped build.
    /// An internal build keeps the settings' own, which is everything but debug lines.
    /// </summary>
    private static void Register<T>(Func<T> create, LogLevel shippedLevel) where T : SerializeSetting =>
        Assets.Register(SerializeSetting.AddressOf(typeof(T)), () =>
        {
            var setting = create();
            if (!D.IsInnerDebug)
                setting.LogLevel = shippedLevel;
            return setting;
        });
}
