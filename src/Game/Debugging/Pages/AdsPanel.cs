/*
 * Draws the ads page from top to bottom in each pass: cache figures, house ad script, monitor
 * mode, request holds and commands. Most presses become a command string for Send, which runs it
 * through CommandBridge at once and keeps the reply in _result. DrawResult comes last, so the
 * reply shows in the same pass. The house ad script is instead set directly on the current plugin.
 */
using Vantrel.Game.Ads;
using Vantrel.Game.Debugging.Windows;
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Monitoring;
using Vantrel.Mediation.Plugin.House;

namespace Vantrel.Game.Debugging.Pages;

/// <summary>The page that sends the mediation its debug commands and makes the house ads misbehave.</summary>
[DebugInjector]
public sealed class AdsPanel : IDebugPanel
{
    private const int LongestResult = 6000;

    private static readonly (string Name, string Id)[] _placements =
    [
        ("Interstitial", Advertiser.InterstitialPlacement),
        ("Rewarded", Advertiser.RewardPlacement),
        ("Banner", Advertiser.BannerPlacement),
    ];

    private static readonly (string Name, string Command)[] _commands =
    [
        ("Show log", CommandBridge.ShowLog), ("Level indexes", CommandBridge.CsLevelIndexes),
        ("Read config", CommandBridge.ReadMediationConfig), ("Reload config", CommandBridge.ReloadMediationConfig),
    ];

    private static readonly string[] _scriptNames = ["Normal", "No fill", "Slow (3 s)", "Show fails"];
    /// <summary>
    /// Paired with _scriptNames by index, so both arrays must change together.
    /// </summary>
    private static readonly HouseScript[] _scripts = [HouseScript.Normal, HouseScript.NoFill, HouseScript.Slow, HouseScript.ShowFails];
    /// <summary>
    /// The index is cast to AdMonitorMode, so the order must follow that enum's values.
    /// </summary>
    private static readonly string[] _monitorModes = ["Off", "Simulated ads", "Normal ads"];
    /// <summary>
    /// The index is sent as the state number, so the order matters: "Release one" sends 1.
    /// </summary>
    private static readonly string[] _requestStates = ["Hold", "Release one", "Release all"];
    private static readonly GuiStyle _cell = new() { Width = 109 };

    private string _result = "";
    private Vector2 _resultScroll;

    public string Title => "Ads";

    public int Priority => 5;

    public int Height => 560;

    public bool InterceptTouchEvent => true;

    public void OnDraw(Gui gui)
    {
        gui.Label($"Cached (winners_others): interstitial {CacheInfo(ADStyle.Interstitial)}, rewarded {CacheInfo(ADStyle.Reward)}");
        DrawScripts(gui);
        DrawMonitor(gui);
        gui.Label("Requests");
        foreach (var (name, id) in _placements)
            DrawPlacement(gui, name, id);
        gui.Label("Commands");
        // With -1 no button is marked, so a result of 0 or more means a press; the third button
        // gives 2 and sends ReadMediationConfig.
        if (gui.SelectionGrid(-1, [.. _commands.Select(command => command.Name)], _commands.Length) is >= 0 and var pressed)
            Send(_commands[pressed].Command);
        DrawResult(gui);
    }

    private static string CacheInfo(ADStyle style) => AdCacheHolder.GetInstance(style).GetCacheInfo();

    private static void DrawScripts(Gui gui)
    {
        if (HouseAdPlugin.Current is not { } plugin)
            return;
        gui.Label("House ads");
        // A script outside the list gives -1, which marks nothing and leaves the plugin as it is
        // until a press.
        if (gui.SelectionGrid(Array.IndexOf(_scripts, plugin.Script), _scriptNames, _scripts.Length) is >= 0 and var chosen)
            plugin.Script = _scripts[chosen];
    }

    private void DrawMonitor(Gui gui)
    {
        gui.Label("Ad monitor");
        var mode = (AdMonitorMode)gui.SelectionGrid((int)AdMonitorHelper.AdMonitorMode, _monitorModes, _monitorModes.Length);
        // Without a press the grid returns the current mode, and going on would send the command
        // in every pass.
        if (mode == AdMonitorHelper.AdMonitorMode)
            return;
        if (mode != AdMonitorMode.None)
            MediationDebugger.EnsureMonitorConfig();
        Send(CommandBridge.ChangeAdMonitorMode(mode));
    }

    private void DrawPlacement(Gui gui, string name, string id)
    {
        using var row = gui.Row();
        gui.Label(PlacementRequestStateControl.IsPauseState(id) ? $"{name} (held)" : name, _cell);
        for (var state = 0; state < _requestStates.Length; state++)
        {
            // The id holds placement and state, because the captions repeat in all three rows.
            if (gui.Button(_requestStates[state], _cell, $"{id}/{state}"))
                Send(CommandBridge.ChangePlacementRequestState(id, state));
        }
    }

    private void Send(string command)
    {
        _result = $"{command}\n{CommandBridge.Execute(command) ?? "(no result)"}";
        // A new reply is shown from its top.
        _resultScroll = Vector2.Zero;
    }

    /// <summary>A long result is cut short on the page. A click copies it whole.</summary>
    private void DrawResult(Gui gui)
    {
        using var box = gui.Box();
        using var view = gui.ScrollView("Result", ref _resultScroll);
        var shown = _result.Length > LongestResult ? $"{_result.AsSpan(0, LongestResult)}..." : _result;
        if (gui.Button(shown, new() { IsFlat = true }, "Copy"))
            Machine.Clipboard.Text = _result;
    }
}
