/*
 * Execute initialises the experiment client, completes GroupsKnown, then hands the configured
 * experiments' groups to their configs. Code waiting on GroupsKnown can therefore resume before
 * the configs have read their values. The interstitial timer is set up only after they have.
 */
using Vantrel.Framework.Analytics;
using Vantrel.Framework.Experiments;
using Vantrel.Game.Ads;
using Vantrel.Game.Core.Switches;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>Starts the experiments, and applies each configured one's group to its switches.</summary>
public sealed class LocalGroupTask : ILoadingTask
{
    private const int RemoteTimeoutInMs = 3000;

    private readonly Completion _groupsKnown = new();

    public IReadOnlyList<ScriptableLocalConfig> ScriptableLocalConfigs { get; set; } = [];

    /// <summary>Ends when the experiments have opened, or have failed to.</summary>
    public Task GroupsKnown => _groupsKnown.Wait();

    public async Task Execute(IProgress<float> progress)
    {
        try
        {
            await ExperimentClient.Initialize(new InitialConfiguration { RemoteTimeoutInMs = RemoteTimeoutInMs });
        }
        finally
        {
            // In a finally, so that waiters are released even when Initialize throws. The
            // exception still leaves Execute, and then no config is given a group.
            _groupsKnown.TrySet();
        }
        ChooseVariant();

        Advertiser.Instance.InitInterstitialCDTimer();
        progress.Report(1);
        Log.Info($"LocalGroupTask IsNewUser ={UserProfile.IsNewInstallUser()}"
            + $"FirstInstallVersionName={UserProfile.GetFirstInstallVersionCode()}");
    }

    private void ChooseVariant()
    {
        foreach (var config in ScriptableLocalConfigs)
        {
            var group = ExperimentClient.WhichGroup(config.ConfigKey).ToString();
            Log.Info($"[LocalConfig]{config.ConfigKey}:{group}");
            config.ReadValue(group);
        }
    }
}
