/*
 * Checks how the container treats switched-off modules, which source remote config answers from,
 * and how crash facts and log levels behave. The first test builds a container of its own, while
 * the others go through Start and resolve from D. Settings are changed before the container is
 * built or started.
 */
using Vantrel.Framework;
using Vantrel.Framework.Analytics;
using Vantrel.Framework.CoreEvents;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.RemoteConfig;

namespace Vantrel.Services.Tests.Modules;

public sealed class KernelTests : FrameworkFixture
{
    /// <summary>
    /// Both settings are disabled, yet ICrash still resolves while CoreEventReporter gives null.
    /// </summary>
    [Fact]
    public void A_switched_off_module_is_still_there_but_an_extension_is_not_and_marked_launchers_run()
    {
        Assets.Register("Settings/AnalysisSetting", () => new AnalysisSetting { Enable = false });
        Assets.Register("Settings/CoreEventSetting", () => new CoreEventSetting { Enable = false });
        var container = new DContainer(FrameworkRegistry.Default with { Launchers = [typeof(Launched)] });
        container.AutoRegister();

        Assert.NotNull(container.Resolve(typeof(ICrash)));
        Assert.Null(container.Resolve(typeof(CoreEventReporter)));
        Assert.Null(container.Resolve(typeof(IRemoteConfig)));
        Assert.Equal("marked", Prefs.Default.GetText("launched"));
    }

    /// <summary>
    /// One key has the default true and the remote text "remote", so the two reads show which
    /// source answered: "True" comes from the default.
    /// </summary>
    [Fact]
    public void The_debug_source_serves_the_defaults_alone()
    {
        RemoteSetting.Debug = true;
        RemoteSetting.ConfigList = [new("on", ConfigValueType.Bool, LocalValueBool: true)];
        Remote("""{"on": "remote"}""");
        Start();
        var config = D.Resolve<IRemoteConfig>()!;
        Assert.Equal(("True", "remote"), (config.GetValue("on", RemoteSource.Debug).StringValue, config.GetValue("on").StringValue));
    }

    /// <summary>
    /// The facts are set before the first step and must arrive exactly once after it. Facebook is
    /// raised to Warn, so its Info lines vanish while those of Firebase remain.
    /// </summary>
    [Fact]
    public void Crash_facts_wait_for_their_sink_whose_lines_pass_its_level_and_the_module_s()
    {
        List<string> lines = [];
        Log.Written += entry => lines.Add(entry.Text);
        Setting.FacebookSetting!.LogLevel = LogLevel.Warn;
        Start(seconds: 0);
        D.Resolve<ICrash>()!.SetCrashKey("level", "3");
        D.Resolve<ICrash>()!.SetUserId("me");
        Host.Step(0.2);

        Assert.Equal(("3", "me"), (Assert.Single(Calls("crash_key"))["value"].Text, Assert.Single(Calls("crash_user"))["value"].Text));
        Assert.Contains("[Info]D_ANALYSIS : FIREBASE     : CRASH_KEY_SET        : level => 3", lines);
        Assert.DoesNotContain(lines, line => line.StartsWith("[Info]D_ANALYSIS : FACEBOOK") || line.StartsWith("[Debug]"));
    }

    [Launcher]
    public static class Launched
    {
        /// <summary>
        /// Unmarked writes the same key, so it would overwrite this mark if it ran afterwards.
        /// </summary>
        [Launcher]
        public static void Marked() => Prefs.Default.SetText("launched", "marked");

        public static void Unmarked() => Prefs.Default.SetText("launched", "unmarked");
    }
}
