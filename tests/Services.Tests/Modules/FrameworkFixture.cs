/*
 * Boots the framework on a headless host with settings that a test can change, then reads back
 * what the SDKs wrote. A test edits Setting or RemoteSetting and calls Remote first, then Start,
 * and afterwards asks Calls, Sent or Property, which all read the analytics file. StartAgain
 * repeats this on the same data directory.
 */
using Vantrel.Framework.Analytics;
using Vantrel.Framework.CoreEvents;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.RemoteConfig;
using Vantrel.Framework.Sdks;
using Vantrel.Framework.UserValue;

namespace Vantrel.Services.Tests.Modules;

/// <summary>The whole framework on its local stand-ins, observed through the file that they write.</summary>
public abstract class FrameworkFixture : Restartable
{
    protected AnalysisSetting Setting { get; } = new();
    protected RemoteConfigSetting RemoteSetting { get; } = new();

    protected static IAnalysis Analysis => D.Resolve<IAnalysis>()!;

    protected static void Remote(string json) => File.WriteAllText(Files.PathOf(LocalRemoteConfigSdk.FileName), json);

    protected void Start(double seconds = 0.2)
    {
        // The factories hand out these very instances, so changes to them must come before
        // Install.
        foreach (var setting in (SerializeSetting[])[Setting, RemoteSetting, new CoreEventSetting(), new UserValueEventSetting()])
            Assets.Register(SerializeSetting.AddressOf(setting.GetType()), () => setting);
        ComponentUtil.Install();
        CoreEventReporter.InstallTicker();
        UserValueEventReporter.InstallTicker();
        // With 0 no step runs, so a test can act on the installed modules before the first one.
        if (seconds > 0)
            Host.Step(seconds);
    }

    protected void StartAgain(double hoursLater = 0)
    {
        Restart(hoursLater);
        Start();
    }

    protected static JsonTree[] Calls(string call, string sink = "backend") =>
        [.. AnalyticsFile.Read().Where(line => line["sink"].Text == sink && line["call"].Text == call)];

    /// <summary>The parameters of each backend event of that name.</summary>
    protected static JsonTree[] Sent(string name) =>
        [.. Calls("event").Where(line => line["name"].Text == name).Select(line => line["params"])];

    /// <summary>
    /// The last line wins, since a property may be set repeatedly.
    /// </summary>
    protected static string? Property(string name) => Calls("property").LastOrDefault(line => line["name"].Text == name)["value"].Text;
}
