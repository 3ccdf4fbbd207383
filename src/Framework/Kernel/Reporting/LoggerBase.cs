namespace Vantrel.Framework.Kernel.Reporting;

/// <summary>The logger of a service. A line passes its level first and then that of the module's logger.</summary>
public class LoggerBase(ILogger module, string tag, ServiceSetting? setting) : ILogger
{
    public LogLevel LogLevel { get; } = setting?.LogLevel ?? LogLevel.None;

    public void Log(object? message, LogLevel level)
    {
        if (LogLevel.HasFlag(level))
            module.Log($"{tag,-12} : {message}", level);
    }
}
