/*
 * Runs the fetch of the server configuration against a loopback server, from the request line to
 * the cache file and the logged result. Start points the settings at that server and may write a
 * cache file before it initializes the bench. The fetch begins with initialization, so a test sets
 * the server's answer before it calls Start.
 */
using System.Web;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Configuration.Server;
using static Vantrel.Mediation.Tests.AdBench;

namespace Vantrel.Mediation.Tests;

/// <summary>The real fetch, over HTTPS on loopback.</summary>
public sealed class ServerTests : IDisposable
{
    /// <summary>
    /// The newline at the end shows whether the answer is cached as it came: text written anew from
    /// the parsed objects would lose it.
    /// </summary>
    private static readonly string _served = ServerAnswer(ConcurrentMode.Parallel, [Source(Platform.Admob, "served", 1, 1)]) + "\n";

    private readonly LoopbackServer _server = new();

    private AdBench Start(bool trusting = true, string? cached = null) => new AdBench(_ =>
    {
        // The space, the ampersand and the hash have to be escaped in the query; a bare ampersand
        // would end the model after "a ".
        Devices.Install<IPlatform>(new HeadlessPlatform { Model = "a &b#" });
        Assets.Register(MediationResources.Server, () => new MediationServerSettings { Host = _server.Host });
        // Without this transport the server's certificate is not accepted, which is the "SSL" row
        // below.
        if (trusting)
            Devices.Install<IConfigTransport>(_server);
        if (cached is not null)
            File.WriteAllText(Files.PathOf("_cache_m"), cached);
    }).Initialize();

    [Fact]
    public void An_answer_is_cached_as_received_and_serves_from_the_next_start_on()
    {
        _server.Answer = (200, _served);
        using var bench = Start();
        // The first load still runs on the configuration from before the answer, which has no
        // controller for the bench's placement.
        Assert.Equal("NoMatchedController", bench.Load().GetError()?.GetMessage());
        Assert.Equal(_served, File.ReadAllText(Corvane.CacheFilePath));
        var target = Assert.Single(_server.RequestLines).Split(' ')[1].Split('?');
        var query = HttpUtility.ParseQueryString(target[1]);
        Assert.Equal(
            ("/Api/getConfigList", "41001", "a &b#", "en_US"),
            (target[0], query["app_id"], query["ad_app_model"], query["ad_app_lang"]));
        Assert.Equal(
            "app_id with_ecpm ad_app_pkg ad_app_code sdk_version_name sdk_version_code first_open_time "
            + "ad_app_uid ad_app_brand ad_app_model ad_app_os ad_app_os_i "
            + "phone_width phone_height ad_app_ver ad_app_cc ad_app_lang ad_app_net_status lib_ad_id test_mode",
            string.Join(' ', query.AllKeys));

        // The restart keeps the cache file, so the controller found next comes from the served
        // answer.
        bench.Game.Restart();
        Assert.Equal(ConcurrentMode.Parallel, bench.Initialize().Load().GetResult()?.ReqParam.Controller.Concurrent);
        var results = Events("lib_ad_config_result")
            .Select(result => $"{result["firstSend"].Text} {result["isSuccess"].Text} {result["cc"].Text}");
        Assert.Equal(["true true NZ", "false true NZ"], results);
    }

    [Theory]
    [InlineData(200, """{"status":"error","errno":5}""", true, "Error happened!errno:5")]
    [InlineData(200, "", true, "Response content is null")]
    [InlineData(200, "<html>", true, "invalid start of a value")]
    [InlineData(500, """{"status":"ok"}""", true, "500")]
    [InlineData(0, "", true, "error occurred")]
    [InlineData(200, """{"status":"ok"}""", false, "SSL")]
    [InlineData(200, """{"status":"ok"}""", true, "buffer size", 1_000_000)]
    public void A_failed_fetch_leaves_the_cache_alone_and_is_tried_again_by_the_next_load(
        int status, string body, bool trusting, string reason, int length = 0)
    {
        // A length of 0 leaves the body as it is; 1,000,000 fills it up with spaces until it
        // exceeds the buffer.
        _server.Answer = (status, body.PadRight(length));
        using var bench = Start(trusting, cached: _served);
        // The fetch of the start has to fail before the load, or the load would not begin the
        // second one expected below.
        bench.Game.Run(0.1);
        Assert.True(bench.Load().Success);

        Assert.Equal(_served, File.ReadAllText(Corvane.CacheFilePath));
        Assert.Equal(["false", "false"], Events("lib_ad_config_result").Select(result => result["isSuccess"].Text));
        Assert.Contains(reason, Events("lib_ad_config_result")[0]["reason"].Text);
    }

    [Fact]
    public void After_a_success_loads_fetch_again_only_half_an_hour_later()
    {
        _server.Answer = (200, _served);
        using var bench = Start(cached: _served);
        // The loads come 29, 31 and 33 minutes after the first fetch. The second is past the half
        // hour and fetches; the third follows that fetch by 2 minutes and does not.
        foreach (var minutes in new[] { 29, 2, 2 })
        {
            bench.Game.Host.Time.UtcNow += TimeSpan.FromMinutes(minutes);
            bench.Game.Run();
            bench.Load();
        }

        Assert.Equal(2, _server.RequestLines.Count);
    }

    public void Dispose() => _server.Dispose();
}
