/*
 * Feeds lines to the log cache through the logger, the log cat and direct pushes, then reads them
 * back through its entries, counts and search. The constructor turns the cache on once the host
 * exists, because field initializers run before its body. Found is the shared way to search.
 */
using Vantrel.Foundation.Logging;
using Vantrel.Game.Debugging;
using Vantrel.Game.Debugging.Logs;
using LogEntry = Vantrel.Game.Debugging.Logs.LogEntry;

namespace Vantrel.Game.Tests.Tools;

public sealed class LogCacheTests : IDisposable
{
    private readonly Host _host = Host.Headless();

    public LogCacheTests() => DebugBox.SetLogCache(true);

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The default level finds lines logged as Info but leaves out warnings, which the hidden line
    /// below relies on.
    /// </summary>
    private static string[] Found(string filter, bool isRegex, LogLevel levels = LogLevel.Debug)
    {
        List<LogEntry> found = [];
        LogCache.GetLogEntries(found, levels, isRegex, filter);
        return [.. found.Select(entry => entry.Message)];
    }

    [Fact]
    public void Each_line_is_kept_once_under_its_level()
    {
        // The cache is already on, and starting it again must not store lines twice.
        LogCache.Initialized();
        LogCache.Start();
        Log.Exception(new IOException("full"));
        VirtualLogCat.Instance.Log("net", LogPriority.Info, "up", null);
        // An unknown priority is refused before anything is stored, so only two entries follow.
        Assert.Throws<ArgumentOutOfRangeException>(() => LogCache.PushLog((LogPriority)8, "net", "odd", null));

        Assert.Equal(
            [(LogLevel.Error, "", "IOException: full"), (LogLevel.Info, "net", "up")],
            LogCache.LOGEntries.Select(entry => (entry.Level, entry.Tag, entry.Message)));
        // The trace must show the method that logged and leave out the log cat in between.
        Assert.Contains($"{nameof(LogCacheTests)}:{nameof(Each_line_is_kept_once_under_its_level)} ()", LogCache.LOGEntries[1].Stacktrace);
        Assert.DoesNotContain(nameof(VirtualLogCat), LogCache.LOGEntries[1].Stacktrace);
    }

    [Fact]
    public void Counts_and_entries_agree_when_many_threads_overfill_the_cache_while_it_is_read()
    {
        // Writes three times the capacity over six priorities while every 2000th line also
        // searches. Dropped lines must leave the level counts too.
        Parallel.For(0, 3 * LogCache.Capacity, line =>
        {
            LogCache.PushLog(LogPriority.Verbose + line % 6, "", "line", "");
            if (line % 2000 == 0)
                Found("", isRegex: false);
        });

        Assert.Equal(LogCache.Capacity, LogCache.LOGEntries.Length);
        Assert.All(LogCache.AllLogLevels, level => Assert.Equal(Found("", false, level).Length, LogCache.LogsCount(level)));
    }

    /// <summary>
    /// As a pattern a+b matches "ab" but not the text "a+b", which is found as plain text. A lone
    /// bracket is no valid pattern and is searched literally.
    /// </summary>
    [Theory]
    [InlineData(" ", false, "ab|a+b|f(x)")]
    [InlineData("AB", false, "")]
    [InlineData("a+b", false, "a+b")]
    [InlineData("a+b", true, "ab|a+b")]
    [InlineData("(", true, "f(x)")]
    public void The_search_takes_a_pattern_or_its_plain_text(string filter, bool isRegex, string expected)
    {
        Array.ForEach(["ab", "a+b", "f(x)"], text => Log.Info(text));
        Log.Warning("ab (hidden)");
        Assert.Equal(expected, string.Join('|', Found(filter, isRegex)));
    }

    [Fact]
    public void A_pattern_that_takes_too_long_is_plain_text_until_the_filter_changes()
    {
        Log.Info(new string('a', 60) + "!");
        Log.Info("aa");
        // The nested repetition backtracks over 60 letters until it times out. As plain text it
        // occurs nowhere, so even "aa", which it would match, is not found.
        Assert.Empty(Found(@"^(\w+\s?)+$", isRegex: true));
        Assert.Equal(["aa"], Found("^a+$", isRegex: true));
    }
}
