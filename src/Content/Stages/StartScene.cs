/*
 * Builds the opening scene, in which the Launcher holds the key of the loading scene and the
 * address of the privacy panel, beside nodes that watch for resuming and supply remote defaults.
 */
using Vantrel.Content.Views;
using Vantrel.Game.Core;
using Vantrel.Game.Launch;
using Vantrel.Game.Tracking;

namespace Vantrel.Content.Stages;

/// <summary>The first scene: only a background, on which the privacy panel may open.</summary>
public static class StartScene
{
    public static void Register() => Scenes.Register(SceneKeys.Start, Build);

    private static void Build(Node root)
    {
        new Node("Launcher", root).Add(new Launcher { SceneReference = SceneKeys.Loading, PrivacyUpdateAsset = PrivacyUpdateView.Address });
        root.UICamera();
        // This canvas draws in the background pass, apart from canvases in the default interface
        // pass.
        Assets.Instantiate("Background", root.RootCanvas("BackgroundCanvas", DrawPass.Background).Node);
        new Node("ResumeMonitor", root).Add(new GameResumeMonitor());
        new Node("RemoteEvents", root).Add(new RemoteEventConfigController
        {
            Events = [new BaseEvent { Key = "adbreak_cd", DefaultValue = "90" }],
        });
    }
}
