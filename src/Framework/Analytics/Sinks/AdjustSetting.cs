using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.Analytics.Sinks;

public enum AdjustLogLevel { Verbose = 1, Debug, Info, Warn, Error, Assert, Suppress }

public enum AdjustEnvironment { Sandbox, Production }

/// <summary>The settings of the attribution service.</summary>
public sealed class AdjustSetting : ServiceSetting
{
    public string AppToken { get; set; } = "";
    public AdjustLogLevel AdjustLogLevel { get; set; } = AdjustLogLevel.Verbose;
    public AdjustEnvironment AdjustEnvironment { get; set; }
    public override bool IsValid => !string.IsNullOrWhiteSpace(AppToken);
}
