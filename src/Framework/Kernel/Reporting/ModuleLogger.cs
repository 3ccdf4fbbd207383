namespace Vantrel.Framework.Kernel.Reporting;

/// <summary>The logger of the kernel, a module or an extension. It writes to the engine's log.</summary>
public class ModuleLogger(string tag, LogLevel passing) : ILogger
{
    public LogLevel LogLevel => passing;

    /// <summary>Takes its level from a settings asset, and is silent when that is missing.</summary>
    public static ILogger For<TSetting>(string tag) where TSetting : SerializeSetting =>
        new ModuleLogger(tag, LevelOf<TSetting>());

    protected static LogLevel LevelOf<TSetting>() where TSetting : SerializeSetting =>
        SerializeSetting.LoadSetting<TSetting>()?.LogLevel ?? LogLevel.None;

    public void Log(object? message, LogLevel level)
    {
        if ((passing & level) == 0)
            return;
        var kind = level.HasFlag(LogLevel.Error) ? LogKind.Error : level.HasFlag(LogLevel.Warn) ? LogKind.Warning : LogKind.Log;
        var mark = kind == LogKind.Log ? $"[{level}]" : "";
        Engine.Diagnostics.Log.Write(kind, $"{mark}{tag} : {message}");
    }
}
