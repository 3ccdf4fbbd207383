namespace Vantrel.Framework.Kernel;

[Flags]
public enum LogLevel { None = 0, Debug = 1, Info = 2, Warn = 4, Error = 8, Fatal = 16, All = -1 }

/// <summary>A tagged logger of the framework, which lets only some levels pass.</summary>
public interface ILogger
{
    LogLevel LogLevel { get; }

    void Log(object? message, LogLevel level);

    void Debug(object? message) => Log(message, LogLevel.Debug);
    void Info(object? message) => Log(message, LogLevel.Info);
    void Warn(object? message) => Log(message, LogLevel.Warn);
    void Error(object? message) => Log(message, LogLevel.Error);
}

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

/// <summary>The kernel's own logger.</summary>
internal sealed class CoreLogger() : ModuleLogger("D_CORE", LevelOf<CoreSetting>());
