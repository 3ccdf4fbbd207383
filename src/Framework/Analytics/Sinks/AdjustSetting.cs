using Vantrel.Framework.Kernel;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Analytics.Sinks;

/// <summary>The settings of the attribution service.</summary>
public sealed class AdjustSetting : ServiceSetting
{
    public string AppToken { get; set; } = "";
    public AdjustLogLevel AdjustLogLevel { get; set; } = AdjustLogLevel.Verbose;
    public AdjustEnvironment AdjustEnvironment { get; set; }
    public override bool IsValid => !string.IsNullOrWhiteSpace(AppToken);
}
