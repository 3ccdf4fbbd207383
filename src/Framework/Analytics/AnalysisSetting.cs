using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Analytics;

/// <summary>The settings of analytics, its sinks and the privacy texts.</summary>
public sealed class AnalysisSetting : ModuleSetting
{
    public ServiceSetting? FirebaseSetting { get; set; } = new();
    public ServiceSetting? FacebookSetting { get; set; } = new();
    public PrivacySetting PrivacySetting { get; set; } = new();
    public AdjustSetting AdjustSetting { get; set; } = new();
    public List<ConfigKeyValue> PeriodicReportConfiguration { get; set; } = [];
    public override bool IsValid => AdjustSetting.IsValid;
}

/// <summary>The settings of the attribution service.</summary>
public sealed class AdjustSetting : ServiceSetting
{
    public string AppToken { get; set; } = "";
    public AdjustLogLevel AdjustLogLevel { get; set; } = AdjustLogLevel.Verbose;
    public AdjustEnvironment AdjustEnvironment { get; set; }
    public override bool IsValid => !string.IsNullOrWhiteSpace(AppToken);
}
