/*
 * Exercises the debug box: its tabs, console, experiment and ads pages, alerts and canvas scaling.
 * Tests read what was drawn from PageTexts and press controls by their visible text, so a control
 * must be on the page before it can be pressed. The Press extension runs the game for a quarter of
 * a second after each press, and the next text is looked up on the page that results. Tests that
 * need no game scene start without one and call DebugBox directly.
 */
using Vantrel.Framework.Experiments;
using Vantrel.Game.Debugging;
using Vantrel.Game.Debugging.Logs;
using Vantrel.Game.Debugging.Windows;
using Vantrel.Mediation.Monitoring;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;
using static Vantrel.Play.Tests.Tools.DebugVisit;

namespace Vantrel.Play.Tests.Tools;

public sealed class DebugBoxTests
{
    [Fact]
    public void A_players_build_has_no_debug_tools()
    {
        // Calls Playthrough.AtHome itself, because the AtHome shared by these tests switches the
        // internal build on.
        using var game = Playthrough.AtHome();
        Assert.Null(Devices.Find<IGuiDevice>());
        Assert.False(game.CanTap("Ball"));
        Assert.False(Log.TracesEveryLine);
    }

    [Fact]
    public void The_button_opens_the_tabs_by_priority_and_still_answers_after_a_resize()
    {
        using var game = AtHome();
        DebugBox.Run();
        Screen.Resize(360, 640);
        game.Run();
        // The measured frame rate can come out as 59 or 60, so both are accepted.
        Assert.Equal(["60", "FPS"], PageTexts.Select(text => text == "59" ? "60" : text));

        game.OpenTab("开发环境");
        Assert.StartsWith("Vorda[FPS:", PageTexts[0]);
        // The first text is the button with the frame rate. The four tabs after it must stand in
        // the order of their priority.
        Assert.Equal(["分组实验", "系统日志", "开发环境", "Ads"], PageTexts.Skip(1).Take(4));

        game.Press("当前页卡拦截事件", "美术品质", "提升一级图形质量");
        Assert.Contains("图形质量：High [最高]", PageTexts);
        game.Press("降低一级图形质量");
        Assert.Equal(1.5f, Quality.SupersamplingLimit);
        game.Press("项目信息", "退出程序");
        Assert.True(App.IsQuitting);
    }

    [Fact]
    public void The_console_keeps_every_tap_from_the_level_until_it_is_closed()
    {
        using var game = InLevel(3);
        // The robot's next useful tap is worked out before the console covers the level. Tapping
        // that point later would collect an item if the console let the tap through.
        var point = Tactics.NextTap(game.Game!)!.Value;
        // The frame-rate button lies on the pause button, and lets its tap through.
        DebugBox.Get()!.FindWindow<DebugWindow>()!.OpenDebugPanel(1);
        game.Run();

        // The tap that closed the debug notice has taken an item if one happened to lie beneath it.
        var taken = game.Game!.CollectionSlot.CollectedCount;
        game.TapAt(point);
        game.Tap("Pause");
        game.Run(0.5);
        Assert.Equal(taken, game.Game.CollectionSlot.CollectedCount);
        Assert.False(game.Game.IsPaused);

        game.Press("返回");
        // With the console closed, the robot's tap has to reach the level again.
        Assert.True(new Robot(game).Tap());
    }

    [Fact]
    public void The_console_searches_and_copies_while_keys_move_only_the_row()
    {
        using var game = AtHome();
        game.OpenTab("系统日志");
        game.Press("清除");
        // The percent sign shows that the message is not used as a format, the bracket serves the
        // search below, and the line break checks that a row shows only the first line.
        Log.Warning("100%s (done\nsecond line");
        Log.Info("another (one");
        Log.Info("no match");

        game.Press("正则匹配", "Search");
        // A lone bracket is no valid regular expression, so finding both lines requires it to be
        // matched as plain text.
        game.Type("(");
        game.Run();
        // Cuts the 14 characters before the level mark, which differ from run to run.
        Assert.Equal(["【警告】 :100%s (done", "【调试】 :another (one"], PageTexts.Where(text => text.Contains('】')).Select(text => text[14..]));

        game.Press("100%s (done");
        // The key moves the marked row on, yet the details still belong to the first message.
        // Pressing its second line must copy that whole message with its stack trace, which names
        // this test.
        game.PressKey(Key.Down);
        game.Press("second line");
        Assert.StartsWith("100%s (done\nsecond line\n\n", Machine.Clipboard.Text);
        Assert.Contains(nameof(The_console_searches_and_copies_while_keys_move_only_the_row), Machine.Clipboard.Text);

        game.Press("监听中");
        Log.Warning("unheard");
        // Only the warning logged before listening was switched off is counted.
        Assert.Equal(1, LogCache.LogsCount(LogLevel.Warning));
    }

    [Fact]
    public void A_locked_console_follows_the_newest_line()
    {
        using var game = AtHome();
        game.OpenTab("系统日志");
        game.Press("锁定滚动");
        Log.Info("the newest");
        game.Run(0.1);
        Assert.Contains(PageTexts, text => text.EndsWith(":the newest"));
    }

    [Fact]
    public void A_group_can_be_forced_and_its_record_deleted_after_a_question()
    {
        using var game = AtHome();
        var experiment = ExperimentClient.GetAllOpenedExperiments()[0];
        // Picks a group the player is not in, since forcing the current one would prove nothing.
        var other = experiment.Group == ExperimentGroup.A ? ExperimentGroup.B : ExperimentGroup.A;
        game.TapRing("Groups");
        // The ring has already opened this panel. Opening it again must not add a second window,
        // so there is only one close button.
        Assert.True(DebugBox.OpenPanel<Game.Debugging.Pages.ExperimentPanel>());
        game.Run();
        Assert.Single(PageTexts, "关闭");

        game.Press($"☐{other}");
        Assert.Equal((other, GroupSource.ForceGroup), (experiment.Group, experiment.GroupSource));
        game.Press("取消强制分组", "确定");
        Assert.Equal(GroupSource.OriginGroup, experiment.GroupSource);

        game.Press("清除实验存档", "取消");
        Assert.Contains($"实验名:{experiment.Name}", PageTexts);
        // Deleting the record takes two confirmations, while lifting the forced group takes one.
        game.Press("清除实验存档", "继续", "确定");
        Assert.DoesNotContain($"实验名:{experiment.Name}", PageTexts);

        game.Press("关闭");
        Assert.False(DebugBox.Get()!.Raycast());
    }

    [Fact]
    public void A_remote_experiment_tells_the_arguments_of_its_group()
    {
        const string Settings = """
            {"localExperiments":[],"remoteExperiments":[
              {"id":20,"experimentName":"hue","variantInfos":[{"group":1,"arguments":[{"key":"colour","value":"blue"}]}]}]}
            """;
        // These options don't ask for the internal build, so the panel is opened from code.
        // Prepare registers the settings before the experiments are read.
        using var game = Playthrough.AtHome(options: new() { Prepare = () => Assets.Register("ExperimentSettings", () => Settings) });
        DebugBox.OpenPanel<Game.Debugging.Pages.ExperimentPanel>();
        game.Run(0.1);
        // No remote value for colour is set, so the only variant doesn't match and the group is
        // shown as a dash until A is forced.
        Assert.Contains("当前分组:-【分组数：1】【来源:OriginGroup】", PageTexts);

        game.Press("☐A", "配置详情");
        Assert.Contains("配置详情为:colour=blue\n", PageTexts);
    }

    [Fact]
    public void The_ads_page_scripts_the_house_ads_and_gives_the_monitor_its_file()
    {
        using var game = AtHome();
        game.OpenTab("Ads");
        game.Press("No fill", "Simulated ads", "Hold", "Read config");

        Assert.Same(HouseScript.NoFill, HouseAdPlugin.Current!.Script);
        Assert.Equal(AdMonitorMode.PrefabAd, AdMonitorHelper.AdMonitorMode);
        Assert.Single(Directory.GetFiles(game.DataDirectory, "*_monitor_config_m.json", SearchOption.AllDirectories));
        Assert.Contains("Interstitial (held)", PageTexts);
        Assert.Contains(PageTexts, text => text.Contains("\"ad_monitor_mode\":1"));
    }

    [Fact]
    public void Alerts_come_newest_first_with_a_pause_between_them()
    {
        using var game = Playthrough.Start(new() { FirstScene = null });
        // The blank text must not become an alert: after "second" and "first" no alert window is
        // left.
        foreach (var text in (string[])["first", "second", " "])
            DebugBox.Alert(text);
        game.Run();
        Assert.Equal(["提示", "second", "确定"], PageTexts);

        // Presses without the Press extension, whose quarter second would run past the pause.
        // Nothing may show after 0.15 seconds, and the next alert must be there after 0.25.
        HeadlessGui.Current.Press("确定");
        game.Run(0.15);
        Assert.Empty(PageTexts);
        game.Run(0.1);
        Assert.Contains("first", PageTexts);
        game.Press("确定");
        Assert.Null(DebugBox.Get()!.FindWindow<AlertWindow>());
    }

    [Fact]
    public void A_panel_that_cannot_be_made_leaves_the_window_with_a_message()
    {
        using var game = Playthrough.Start(new() { FirstScene = null });
        // The error has to be announced before the box looks for its panels, because creating
        // Unmakeable is meant to fail.
        game.ExpectError(nameof(MissingMethodException));
        PanelRegistry.Types.Add(typeof(Unmakeable));
        DebugBox.Run();
        game.Run(0.1);
        game.Press("FPS");
        Assert.Contains("扫描面板出错了，请检查.", PageTexts);

        Assert.False(DebugBox.OpenPanel<IDebugPanel>());
        Assert.Throws<InvalidOperationException>(DebugBox.CloseWindow<SingleWindow>);
        DebugBox.CloseDebugWindow();
        game.Run();
        Assert.Empty(PageTexts);
    }

    /// <summary>
    /// The numbers fit a canvas of 480 by 960. On the tall screen it is scaled to 1060 by 2120, and
    /// half of the 220 left over lies above it. On the wide screen the height sets scale 1, and
    /// (1920 - 480) / 2 gives 720 at the left.
    /// </summary>
    [Theory]
    [InlineData(1080, 2340, 1060f / 480, 0, 110)]
    [InlineData(1920, 960, 1, 720, 0)]
    public void The_canvas_fits_the_screen(int width, int height, float scale, float left, float top)
    {
        var matrix = DebugBox.CalculateMatrix(new(width, height));
        Assert.Equal((scale, new Vector2(left, top)), (matrix.Scale, Vector2.Round(matrix.Offset)));
    }

    /// <summary>
    /// The record's parameters supply the panel's properties, but they also leave it without a
    /// parameterless constructor, which is what raises MissingMethodException.
    /// </summary>
    [DebugInjector]
    private sealed record Unmakeable(string Title, int Priority, int Height, bool InterceptTouchEvent) : IDebugPanel
    {
        public void OnDraw(Gui gui) { }
    }
}
