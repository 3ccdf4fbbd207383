/*
 * Bridges callback-style starts to tasks. InitializePlugins waits for the plug-in's answer, and
 * StartNetworks starts the supported networks and collects the clients that came up. Start turns
 * one network's callback, or its exception, into a bool.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Networks;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Facade;

/// <summary>The part of the start that needs consent: the plug-in, and then the networks.</summary>
internal static class PluginStage
{
    public static async Task InitializePlugins(bool testMode, bool debugMode)
    {
        L.I("InitializeAsync 初始化AdsPlugins模块[PluginManager] -> 开始");
        L.I("调用平台插件初始化");
        var answer = new Completion<bool>();
        AndroidAdBridge.Plugin.Plugin_Initialize(testMode, debugMode, success => answer.TrySet(success));
        await answer.Wait();
        L.I("平台插件初始化完成");
        L.I("InitializeAsync 初始化AdsPlugins模块[PluginManager] -> 结束");
    }

    /// <summary>Starts the networks and gives those that came up. A network whose start is not waited for always counts as up.</summary>
    public static async Task<OrderedDictionary<Platform, IPlatformClient>> StartNetworks(PlatformSettings settings)
    {
        L.I("InitializeAsync 初始化AdsPlugins模块[AdsSdk] -> 开始");
        // The lookup's Count is its number of groups, so zero means that no platform is supported
        // at all. A missing group reads as an empty sequence.
        var mustAnswer = settings.SupportedRuntimePlatforms().ToLookup(entry => entry.Platform.IsRequiredInitSucceed());
        if (mustAnswer.Count == 0)
            throw new InvalidDataException("Can not found supported platforms in you mdp file.");
        // ToList starts the networks here, before the first wait, so their starts can overlap.
        // Those that need no answer come first in the result.
        var starts = mustAnswer[false].Concat(mustAnswer[true]).Select(entry => (entry.Platform, Answer: Start(entry))).ToList();
        var started = new OrderedDictionary<Platform, IPlatformClient>();
        foreach (var (platform, answer) in starts)
        {
            if (!platform.IsRequiredInitSucceed() || await answer)
                started[platform] = platform.GetPlatformClient();
        }

        L.I($"所有平台初始化完成.初始化成功的平台数为：{started.Count}");
        return started;
    }

    private static Task<bool> Start(PlatformInfo entry)
    {
        var answer = new Completion<bool>();
        try
        {
            entry.Platform.GetPlatformClient().Initialize(entry, success => answer.TrySet(success));
        }
        catch (Exception error)
        {
            // A start that throws becomes false instead of stopping the others. A network that is
            // not waited for is still listed.
            L.I($"{entry.Platform}初始化失败:{error}");
            answer.TrySet(false);
        }

        return answer.Wait();
    }
}
