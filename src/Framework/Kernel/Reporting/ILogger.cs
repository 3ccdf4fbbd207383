namespace Vantrel.Framework.Kernel.Reporting;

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
