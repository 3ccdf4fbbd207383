using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Consent;
using Vantrel.Mediation.Loaders;
using Vantrel.Mediation.Persistence;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Mediation.Runtime;
using static Vantrel.Mediation.Facade.BaseMediation;
using static Vantrel.Mediation.Tests.AdBench;

namespace Vantrel.Mediation.Tests;

/// <summary>The three stages of the start, and what happens when one of them goes wrong.</summary>
public sealed class StartTests
{
    [Fact]
    public void Loads_are_refused_before_the_start_and_for_unknown_placements()
    {
        using var bench = new AdBench();
        Assert.Equal("10000:<NotInitMediation>", $"{bench.Load(placement: "27265").GetError()}");
        bench.Initialize();
        Assert.Equal("20000:<NoMatchedController>", $"{bench.Load().GetError()}");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Networks_that_must_answer_are_left_out_when_they_fail_or_throw(bool answersFromPool)
    {
        using var bench = new AdBench();
        bench.Plugin.AnswersFromPool = answersFromPool;
        bench.Plugin.NetworkStarts[Platform.Admob] = bench.Plugin.NetworkStarts[Platform.Applovin] = NetworkStart.Throws;
        bench.Plugin.NetworkStarts[Platform.Aps] = NetworkStart.Fails;
        var reports = new List<Platform[]>();
        Corvane.InitializeAsync(reports.Add);
        Corvane.InitializeAsync(reports.Add);
        bench.Game.Run(1);
        Assert.Equal([Platform.Facebook, Platform.Admob, Platform.Adx], Assert.Single(reports));
        Assert.Equal("ByEmptyAdConfig", bench.Load(ADStyle.Reward, "27266").GetError()?.GetMessage());
    }

    [Fact]
    public void A_built_in_configuration_of_another_app_fails_the_start_for_good()
    {
        using var bench = new AdBench(_ => Assets.Register(MediationResources.Settings, () => """{"appId":"7"}"""));
        bench.Game.ExpectError("appId is not matched settings file!");
        Corvane.InitializeAsync();
        bench.Game.Run(5);
        Assert.Equal(MediationState.Initializing, Corvane.State);
        Assert.Single(Log.Errors);
    }

    [Theory]
    [InlineData("34567", "34567")]
    [InlineData("i-11~a-22~:-33", "22")]
    [InlineData(":-1~i-11~:-2", "2")]
    [InlineData("x-5~a-7", "7")]
    [InlineData("i-11", null)]
    public void The_app_id_is_this_systems_or_else_the_general_one(string text, string? appId)
    {
        using var host = Host.Headless();
        if (appId is null)
            Assert.Throws<FormatException>(() => AppIdParser.GetAppId(text));
        else
            Assert.Equal(appId, AppIdParser.GetAppId(text));
    }

    [Theory]
    [InlineData(ConsentStatus.Obtained, true, "status_app_open SDK_init status_update")]
    [InlineData(ConsentStatus.Required, true, "status_app_open status_update show_dialog dialog_result SDK_init")]
    [InlineData(ConsentStatus.Required, false, "status_app_open status_update show_dialog")]
    public void No_network_starts_without_consent(ConsentStatus status, bool accepts, string events)
    {
        using var bench = new AdBench();
        bench.Consent.ConsentStatus = status;
        bench.Consent.Accepts = accepts;
        Corvane.InitializeAsync();
        bench.Game.Run(1);
        Assert.Equal(events, string.Join(' ', EventNames("UMP_")).Replace("UMP_", ""));
        Assert.Equal((accepts, accepts), (Corvane.IsInitialSucceed(), bench.Plugin.Calls.Count > 0));
    }

    [Fact]
    public void A_trigger_after_a_refusal_fails_at_once_and_asks_for_consent_again()
    {
        using var bench = new AdBench();
        bench.Consent.ConsentStatus = ConsentStatus.Required;
        bench.Consent.Accepts = false;
        Corvane.InitializeAsync();
        bench.Game.Run(1);
        bench.Consent.Accepts = true;
        RewardLoader.TriggerResult? result = null;
        new RewardLoader("27266", autoLoad: false).TriggerWithProgress("scene", 5, null, outcome => result = outcome);

        Assert.Equal(RewardLoader.TriggerResult.ShowFailure, result);
        bench.Game.RunUntil(Corvane.IsInitialSucceed, 1);
        Assert.Equal("TRUE", Assert.Single(Events("reward_ad_trigger"))["UMP_not_allowed"].Text);
    }

    [Fact]
    public void Consent_waits_for_the_network_and_then_asks_again()
    {
        using var bench = new AdBench();
        bench.Consent.ConsentStatus = ConsentStatus.Required;
        bench.Consent.UpdateError = new FormError(2, "offline");
        Network.Reachability = Reachability.NotReachable;
        Corvane.InitializeAsync();
        bench.Game.Run(5);
        Assert.Equal(MediationState.NotInitialized, Corvane.State);

        bench.Consent.UpdateError = null;
        Network.Reachability = Reachability.LocalNetwork;
        bench.Game.RunUntil(Corvane.IsInitialSucceed, 1.5);
        var updates = Events("UMP_status_update")
            .Select(update => $"{update["retry_count"].Text} {update["update"].Text} {update["error"].Text}");
        Assert.Equal(["0 false offline", "1 true "], updates);
    }

    [Theory]
    [InlineData("""{"status":"ok","data":{"contr""", true)]
    [InlineData("""{"status":"ok","data":{"controller":[null],"config_global":null}}""", false)]
    [InlineData("", false)]
    public void An_unusable_cache_file_gives_way_to_the_built_in_configuration_and_is_replaced(string text, bool setAside)
    {
        using var bench = new AdBench(_ => File.WriteAllText(Files.PathOf("_cache_m"), text)).Initialize();
        Assert.True(bench.Load(placement: "27265").Success);
        Assert.Equal(Assets.Text(MediationResources.DefaultController), File.ReadAllText(Corvane.CacheFilePath));
        Assert.Equal(setAside, File.Exists(Corvane.CacheFilePath + ".bad"));
    }

    [Fact]
    public void A_null_in_the_configuration_counts_as_missing()
    {
        const string Text = """
            {"errno":null,"data":{"controller":[{"concurrent":null,"timeout":"7","ad":[
                {"platform_id":50002,"extra_data":{"ecpm":null,"loadTime":2,"showSuccess":null}}]}]}}
            """;
        var controller = MediationJson.Read<Response>(Text)!.Data!.Controllers.Single();
        Assert.Equal((default, 7), (controller.Concurrent, controller.Timeout));
        Assert.True(controller.Mediums is [{ Platform: Platform.Admob, ExtraData: { ECpm: 0, LoadTime: 2, ShowSuccess: false } }]);
    }

    [Fact]
    public void Ads_go_on_when_the_database_cannot_be_made()
    {
        using var bench = new AdBench(_ => File.WriteAllText(Files.PathOf(DatabaseHandler.FileName), new string('x', 4096))).Initialize();
        Assert.True(bench.Load(ADStyle.Reward, "27266").Success);
        Assert.Equal(99, Assert.Single(Events("vorda_err"))["err"].Text!.Length);
    }
}
