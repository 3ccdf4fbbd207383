/*
 * Queues the game's startup work with the host, by phase. Register itself runs none of the queued
 * hooks; it only hands them to Startup, most for before the scene loads and one for after.
 */
using Vantrel.Foundation;
using Vantrel.Foundation.Logging.Watching;
using Vantrel.Framework.CoreEvents;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.UserValue;
using Vantrel.Game.Core;
using Vantrel.Game.Launch;
using Vantrel.Game.Shop;

namespace Vantrel.Game;

/// <summary>What the game's own code runs while the host starts. Within a phase no hook relies on another.</summary>
public static class StartupHooks
{
    public const string FirstScene = SceneKeys.Start;

    public static void Register()
    {
        Startup.Add(Phase.BeforeSceneLoad, Launcher.Launch);
        Startup.Add(Phase.BeforeSceneLoad, Program.Pre);
        // Unlike its neighbours this is called at once, during registration, and not queued for a
        // phase.
        AutoRegistry.Register();
        Startup.Add(Phase.BeforeSceneLoad, ComponentUtil.Install);
        Startup.Add(Phase.BeforeSceneLoad, CoreEventReporter.InstallTicker);
        Startup.Add(Phase.BeforeSceneLoad, UserValueEventReporter.InstallTicker);
        Startup.Add(Phase.BeforeSceneLoad, LoggerWatcher.Initialize);
        Startup.Add(Phase.BeforeSceneLoad, AdvertiserRemover.Install);

        Startup.Add(Phase.AfterSceneLoad, Support.Init);
    }
}
