using Vantrel.Framework.Kernel.Reporting;

namespace Vantrel.Framework.Kernel;

/// <summary>The settings of one service, kept inside those of its module.</summary>
public class ServiceSetting
{
    public bool Enable { get; set; } = true;
    public LogLevel LogLevel { get; set; } = LogLevel.All;
    public virtual bool IsValid => true;
}
