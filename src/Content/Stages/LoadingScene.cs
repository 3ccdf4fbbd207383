/*
 * Builds the loading scene: a connector that is given the launch tasks and settings, the view that
 * shows progress, and nodes that outlive the scene. Build creates the connector before the canvas
 * and sets the canvas on it afterwards, then hangs the view below that canvas. The kept nodes hang
 * directly below the root instead, so they do not depend on the view.
 */
using Vantrel.Content.Configuration;
using Vantrel.Content.Views;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Launch;
using Vantrel.Game.Launch.Tasks;
using Vantrel.Game.Session;

namespace Vantrel.Content.Stages;

/// <summary>The second scene: the logo, the crate of toys and the bar, and the nodes that are kept for the rest of the run.</summary>
public static class LoadingScene
{
    public static void Register() => Scenes.Register(SceneKeys.Loading, Build);

    private static void Build(Node root)
    {
        var connector = new Node("Connector", root).Add(new LoadingConnector
        {
            MagicRaceChannel = CoreAssets.MagicRace,
            MagicRaceActiveChannel = CoreAssets.MagicRace.ActiveChannel,
            ScriptableLocalConfigs = [Assets.Require<ScriptableLocalConfig>(LoadingSettings.LevelTuning)],
            LevelLayerTask = Assets.Require<LevelLayerTask>(LoadingSettings.LevelLayer),
            ScriptableLoadingTasks = [Assets.Require<ScriptableLoadingTask>(LoadingSettings.ConfigureServices)],
        });
        // This camera goes into the CoreAssets.UICamera anchor, from which the receiver on the
        // root canvas takes it.
        root.UICamera();
        root.SceneBackground(flowIcons: true);
        connector.Canvas = root.RootCanvas();
        BuildView(new Node("LoadingView", connector.Canvas.Node).AsScreen());
        AddKeptNodes(root);
    }

    private static void BuildView(Node view)
    {
        view.Rays(540, 960, 1500).Faded(0.55f);
        view.Picture("Logo", 540, 420);
        view.Picture("Crate", 540, 1010, 680);
        // The bar and the text share the middle 540, 1560, so the percentage stands on the bar.
        // Move both together.
        view.Add(new LoadingView
        {
            ProgressBar = view.Bar(540, 1560, 760, 68, Tone.Gold),
            ProgressText = view.Label("0%", 540, 1560, 46).AsClock(),
        });
    }

    private static void AddKeptNodes(Node root)
    {
        // The level's connector uses the same BoosterMixin.Shared and CoreAssets.ServiceProvider
        // objects, so their state has to last from this scene into the levels.
        new Node("PersistentContainer", root).Add(new PersistentContainer
        {
            ScriptableObjects =
            [
                CoreAssets.MagicRace,
                CoreAssets.RaceProgress,
                BoosterMixin.Shared,
                CoreAssets.ServiceProvider,
                CoreAssets.LevelLayerActive,
            ],
        });
        new Node("Preferences", root).Add(new PreferencesLoader
        {
            ScriptablePreferences = [Assets.Require<ScriptablePreference>(CoreSettings.VibrationPreference)],
        });
        new Node("PushMessaging", root).Add(new FirebaseMessagingController());
    }
}
