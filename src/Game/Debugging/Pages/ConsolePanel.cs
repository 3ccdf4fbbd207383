/*
 * Shows the log cache as a scrolling list with level buttons, a search and a details box. Log
 * threads only raise _modifyCount through OnDataChanged; OnDraw, on seeing that or a changed
 * filter, refills _listEntries from LogCache and draws the list from it. OnInitialized initializes
 * the cache and subscribes, and OnDestroy must undo the subscription, while the cache itself goes
 * on recording. The selected entry is held by reference, so its details stay even after it leaves
 * the list.
 */
using System.Text.RegularExpressions;
using Vantrel.Game.Debugging.Logs;
using Vantrel.Game.Debugging.Windows;
using LogEntry = Vantrel.Game.Debugging.Logs.LogEntry;

namespace Vantrel.Game.Debugging.Pages;

/// <summary>The page that lists the cached log lines, with filters, a search and the details of one line.</summary>
[DebugInjector]
public sealed class ConsolePanel : IDebugPanel
{
    private const int RowHeight = 20;
    private const int DetailsHeight = 180;
    private const int LongestRow = 160;

    // The shown levels are shared by all consoles, and outlast a window.
    private static readonly HostLocal<LogLevel> _logLevel = new(() => LogCache.AllLogLevels.Aggregate((all, level) => all | level));

    private readonly ListViewState _listViewState = new() { RowHeight = RowHeight };
    private readonly List<LogEntry> _listEntries = [];
    /// <summary>
    /// Starts at 1 so that the first pass fills the list even if no line has arrived since.
    /// </summary>
    private int _modifyCount = 1;
    private (LogLevel, bool, string) _listedFor;
    private bool _isRegex;
    private bool _lockScroll;
    private LogEntry? _selectedEntry;
    private Vector2 _stackScrollPosition;

    public string Title => "系统日志";

    public int Priority => 20;

    public int Height => 560;

    public bool InterceptTouchEvent => true;

    public string SearchFilter { get; set; } = "";

    public void OnInitialized()
    {
        LogCache.Initialized();
        LogCache.DataChanged += OnDataChanged;
    }

    /// <summary>
    /// Runs on the thread that wrote the line, so it only counts and leaves the list to OnDraw.
    /// </summary>
    public void OnDataChanged() => Interlocked.Increment(ref _modifyCount);

    public void OnDraw(Gui gui)
    {
        DrawLevels(gui);
        DrawTools(gui);
        // The count is taken and reset in one step before the cache is read, so a line that
        // arrives during the reading triggers another refill in the next pass. A hundred lines
        // between two passes cost one refill.
        if (Interlocked.Exchange(ref _modifyCount, 0) > 0 || _listedFor != (_logLevel.Value, _isRegex, SearchFilter))
            GetLogEntries();
        DrawList(gui);
        DrawDetails(gui);
    }

    private static void DrawLevels(Gui gui)
    {
        using var row = gui.Row(spacing: 0);
        foreach (var level in LogCache.AllLogLevels)
        {
            var text = $"{(_logLevel.Value.HasFlag(level) ? "✔" : "  ")}{level}[{LogCache.LogsCount(level)}]";
            // Flips one bit: with all levels shown the mask is 63, and pressing Debug (2) gives
            // 61, a second press 63 again.
            if (gui.Button(text, Styles.LogLevelStyle with { TextColor = level.Color() }, id: $"{level}"))
                _logLevel.Value ^= level;
        }
    }

    private void DrawTools(Gui gui)
    {
        using var row = gui.Row(spacing: 0);
        if (gui.Button("清除", Styles.ClearButton))
            Clear();
        gui.Space(5);
        SearchFilter = gui.TextField("Search", SearchFilter, Styles.TextField);
        gui.Space(5);
        _isRegex = gui.Toggle(_isRegex, "正则匹配", Styles.CheckBoxStyle);
        _lockScroll = gui.Toggle(_lockScroll, "锁定滚动", Styles.CheckBoxStyle);
        if (gui.Toggle(LogCache.IsEnable, "监听中", Styles.CheckBoxStyle) != LogCache.IsEnable)
            DebugBox.SetLogCache(!LogCache.IsEnable);
    }

    public void GetLogEntries()
    {
        _listedFor = (_logLevel.Value, _isRegex, SearchFilter);
        LogCache.GetLogEntries(_listEntries, _logLevel.Value, _isRegex, SearchFilter);
    }

    private void DrawList(Gui gui)
    {
        _listViewState.TotalRows = _listEntries.Count;
        // Set in every pass, so scrolling by hand does not last while locked. With 100 rows the
        // offset is 2000, the lower edge of the last row.
        if (_lockScroll)
            _listViewState.ScrollPos = new(0, RowHeight * _listEntries.Count);
        var height = gui.Remaining.Y - DetailsHeight - 3 * Gui.Spacing;
        foreach (var cell in ListViewGUI.ListView(gui, _listViewState, Styles.ListBackgroundStyle with { Height = height }))
        {
            var entry = _listEntries[cell.Row];
            // Records compare by value, so only the reference tells two identical lines apart.
            if (cell.IsPressed && !ReferenceEquals(entry, _selectedEntry))
            {
                _selectedEntry = entry;
                _stackScrollPosition = Vector2.Zero;
            }
            // The list has already moved its Row to a pressed cell, so the highlight follows at
            // once. The fill comes before the label so as not to cover it.
            if (cell.Row == _listViewState.Row)
                gui.Fill(cell.Position, Styles.SelectedRow);
            gui.Label(cell.Position.Moved(new(Gui.Spacing, 0)), RowText(entry), Styles.ListItem with { TextColor = entry.Level.Color() });
        }
    }

    private static string RowText(LogEntry entry)
    {
        // Cut to 160 characters before the line break is looked for, so a huge message costs
        // little per row.
        var start = entry.Message.AsSpan(0, Math.Min(entry.Message.Length, LongestRow));
        var firstLine = start.IndexOfAny('\r', '\n') is >= 0 and var end ? start[..end] : start;
        return $"[{entry.Datetime}]{entry.Level.Mark()} {entry.Tag}:{WithoutMarkup(firstLine.ToString())}";
    }

    /// <summary>Some lines colour their words with tags, which the pages cannot draw.</summary>
    private static string WithoutMarkup(string text) => Regex.Replace(text, @"</?b>|<color=#?\w+>|</color>", "");

    private void DrawDetails(Gui gui)
    {
        using var box = gui.Box();
        using var view = gui.ScrollView("Details", ref _stackScrollPosition, DetailsHeight);
        if (_selectedEntry is not { } entry)
            return;
        var isClicked = gui.Button(WithoutMarkup(entry.Message), Styles.StackTrace with { TextColor = entry.Level.Color() }, id: "Message");
        // The operator |= always evaluates its right side, so the trace is still drawn when the
        // message was clicked; || would skip it.
        if (entry.Stacktrace.Length > 0)
            isClicked |= gui.Button($"\n{entry.Stacktrace}", Styles.StackTrace, id: "Trace");
        if (isClicked)
            CopyToClipboard($"{entry.Message}\n\n{entry.Stacktrace}");
    }

    public static void CopyToClipboard(string content) => Machine.Clipboard.Text = content;

    public void Clear()
    {
        _listEntries.Clear();
        // The cache raises no event on clearing, which is why the page's own list is emptied here
        // too.
        LogCache.Clear();
        _listViewState.Init(0, RowHeight);
        _selectedEntry = null;
    }

    public void OnDestroy()
    {
        _listEntries.Clear();
        LogCache.DataChanged -= OnDataChanged;
        _selectedEntry = null;
    }

    private static class Styles
    {
        public static readonly GuiStyle LogLevelStyle =
            new() { IsFlat = true, Width = 74, Height = LayoutOptions.Height20, FontSize = 12, Align = TextAlign.Center };
        public static readonly GuiStyle ListItem = new() { FontSize = 14 };
        public static readonly GuiStyle ListBackgroundStyle = new() { Background = Color.Clear };
        public static readonly GuiStyle ClearButton = new() { Width = 42, Height = LayoutOptions.MenuBarHeight };
        public static readonly GuiStyle TextField = new() { Width = 160, Height = LayoutOptions.Height20 };
        public static readonly GuiStyle CheckBoxStyle = new() { Width = 80, Height = LayoutOptions.MenuBarHeight };
        public static readonly GuiStyle StackTrace = new() { IsFlat = true };
        public static readonly Color SelectedRow = Color.Hex(0x33406E);
    }
}
