/*
 * Checks how a player's experiment group is decided from weights, a forced choice, a remote
 * distribution and remote values, and how that decision lasts over restarts. Run plays one launch
 * of the app, with the settings registered anew and the saved files kept. A test changes the
 * remote values or forces a group between launches, then reads the group, the join events or the
 * stored record.
 */
using Vantrel.Framework.Experiments;
using Vantrel.Framework.Experiments.Local;
using Vantrel.Framework.Sdks;

namespace Vantrel.Services.Tests.Modules;

public sealed class ExperimentTests : FrameworkFixture
{
    private const string Distribution =
        """{"experiments_distribution": {"configs":[{"experimentName":"size","enable":true,"distributeGroup":3}]}}""";

    /// <summary>
    /// The order matters: prepare follows the restart and comes before Start, so that its devices
    /// are the ones the framework starts with. With the default weights only group A can be drawn.
    /// </summary>
    private void Run(string weights = "[100,0,0]", int strategy = 1, string remote = "", Action? prepare = null)
    {
        Restart();
        prepare?.Invoke();
        Assets.Register("ExperimentSettings", () =>
            $$"""
            {"localExperiments":[{"id":10,"experimentName":"size","weights":{{weights}},"strategy":{{strategy}}}],
             "remoteExperiments":[{{remote}}]}
            """);
        Start(seconds: 0);
        Finish(ExperimentClient.Initialize(new() { RemoteTimeoutInMs = 3000 }));
        Host.Step(0.2);
    }

    [Fact]
    public void A_distributed_group_outranks_a_forced_one_from_the_same_run_on_until_it_is_emptied()
    {
        Run();
        ExperimentClient.SwitchExperimentIntoGroupForce("size", ExperimentGroup.B, serialized: true);
        foreach (var remote in (string[])[Distribution, "{}", """{"experiments_distribution": ""}"""])
        {
            Remote(remote);
            Run();
        }
        // The first run draws A and forcing gives B. The distribution then gives C, which holds
        // while the remote values lack the key. The empty value lifts it, and the forced B
        // returns. The record keeps the drawn group 1 beside the forced 2.
        Assert.Equal(["10a", "10b", "10c", "10c", "10b"], Sent("join_exp").Select(join => join["current_group"].Text));
        Assert.Equal(
            """{"id":10,"experimentName":"size","forceGroup":2,"group":1,"weights":[100,0,0]}""",
            File.ReadAllText(Files.PathOf("ObjectFiles/pkg_exp_size.json")));
    }

    [Fact]
    public void A_forced_group_holds_in_later_runs_until_it_is_lifted()
    {
        Run();
        ExperimentClient.SwitchExperimentIntoGroupForce("size", ExperimentGroup.B, serialized: true);
        Run();
        Assert.Equal(ExperimentGroup.B, ExperimentClient.WhichGroup("size"));

        ExperimentClient.GetLocalExperiment("size")!.ClearForceGroup();
        Run();
        Assert.Equal(ExperimentGroup.A, ExperimentClient.WhichGroup("size"));
    }

    [Fact]
    public void A_slow_fetch_does_not_hold_the_start_up_and_its_distribution_applies_in_the_next_run()
    {
        Remote(Distribution);
        Run(prepare: () => Devices.Install<IRemoteConfigSdk>(new Slow()));
        // The fetch takes five seconds, so start-up must go on at the timeout of three. Three more
        // seconds let the fetch finish, and the group must still not change within this run.
        Assert.InRange(Clock.RealTime, 3, 3.5);
        Host.Step(3);
        Assert.Equal(ExperimentGroup.A, ExperimentClient.WhichGroup("size"));
        // With nothing readable to fetch, group C can come only from the distribution stored in
        // the run before.
        Remote("broken");
        Run();
        Assert.Equal(ExperimentGroup.C, ExperimentClient.WhichGroup("size"));
    }

    /// <summary>
    /// The new weights allow only B, so A means that the old group was kept. Strategy 1 keeps it
    /// when the version has changed to 2.0.0, while strategy 2 regroups there too.
    /// </summary>
    [Theory]
    [InlineData(1, "1.0.0", ExperimentGroup.B)]
    [InlineData(1, "2.0.0", ExperimentGroup.A)]
    [InlineData(2, "2.0.0", ExperimentGroup.B)]
    public void Changed_weights_regroup_whom_the_strategy_names(int strategy, string version, ExperimentGroup expected)
    {
        Run();
        Run("[0,100,0]", strategy, prepare: () => Devices.Install<IPlatform>(new HeadlessPlatform { Version = version }));
        Assert.Equal(expected, ExperimentClient.WhichGroup("size"));
    }

    /// <summary>
    /// Red equals the value of the second variant, hence b. Green equals none and gives n. The
    /// local experiment's 10a stands in front.
    /// </summary>
    [Theory]
    [InlineData("red", "10a_20b")]
    [InlineData("green", "10a_20n")]
    public void A_remote_experiment_is_in_the_variant_that_equals_the_remote_values(string colour, string expected)
    {
        Remote($$"""{"colour":"{{colour}}"}""");
        Run(remote: """
            {"id":20,"experimentName":"hue","variantInfos":[{"group":1,"arguments":[{"key":"colour","value":"blue"}]},
                                                            {"group":2,"arguments":[{"key":"colour","value":"red"}]}]}
            """);
        Assert.Equal(expected, Property("game_model"));
    }

    [Fact]
    public void Groups_are_drawn_by_their_shares_and_scaled_weights_are_no_conflict()
    {
        var draws = Enumerable.Range(0, 2000).Select(_ => GroupWeights.Regroup([1, 0, 3])).ToLookup(group => group);
        // A's share is one in four, or 500 of 2000 draws. The margin of 60 is about three standard
        // deviations, so a random miss is rare. Weights conflict only when their proportions
        // differ, as 1:1 and 1:2 do.
        Assert.InRange(draws[ExperimentGroup.A].Count(), 440, 560);
        Assert.Empty(draws[ExperimentGroup.B]);
        Assert.Equal([false, true], [GroupWeights.IsConflict([1, 1], [50, 50]), GroupWeights.IsConflict([1, 1], [1, 2])]);
    }

    private sealed class Slow : LocalRemoteConfigSdk
    {
        public override async Task Fetch(TimeSpan cacheExpiration)
        {
            // Five seconds outlast the three-second timeout that Run sets.
            await Wait.RealSeconds(5);
            await base.Fetch(cacheExpiration);
        }
    }
}
