/*
 * Joins a line's text with its stack trace and kind; only errors, asserts and exceptions print a
 * trace, if they have one.
 */
namespace Vantrel.Engine.Diagnostics;

/// <summary>One line of the log.</summary>
public sealed record LogEntry(string Text, string StackTrace, LogKind Kind)
{
    public bool IsError => Kind is LogKind.Error or LogKind.Assert or LogKind.Exception;

    public override string ToString() => IsError && StackTrace.Length > 0 ? $"[{Kind}] {Text}\n{StackTrace}" : $"[{Kind}] {Text}";
}

public enum LogKind { Error, Assert, Warning, Log, Exception }
