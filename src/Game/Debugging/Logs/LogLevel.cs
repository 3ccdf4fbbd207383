/*
 * Names the log severities as single bits, so several fit one mask.
 */
namespace Vantrel.Game.Debugging.Logs;

[Flags]
public enum LogLevel { Verbose = 1, Debug = 2, Info = 4, Warning = 8, Error = 16, Assert = 32 }
