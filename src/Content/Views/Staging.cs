using Vantrel.Game.Core;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Home.Entry;
using Vantrel.Game.LevelScene.Utilities;

namespace Vantrel.Content.Views;

/// <summary>What every scene is built from.</summary>
public static class Staging
{
    extension(Node parent)
    {
        /// <summary>The scene's interface camera, which its anchor hands to every canvas.</summary>
        public Camera UICamera()
        {
            var camera = new Node("UICamera", parent).Add(new Camera());
            camera.Node.Add(new CameraAnchorProvider { RuntimeAnchor = CoreAssets.UICamera });
            return camera;
        }

        /// <summary>A canvas that fills the view. The kit's builders can be used on its node.</summary>
        public Canvas RootCanvas(string name = "Canvas", DrawPass pass = DrawPass.Interface, int order = 0)
        {
            var canvas = new Node(name, parent).Add(new Canvas { Pass = pass, Order = order });
            canvas.Node.Add(new CanvasSizeAdaptor());
            canvas.Node.Add(new CanvasCameraReceiver { CameraAnchor = CoreAssets.UICamera });
            return canvas;
        }

        /// <summary>Plays the named music of the audio table when the scene starts.</summary>
        public AudioClipPlayer Music(string name)
        {
            var (clip, type, volume) = Sounder.GetAudioReference(name)!;
            return new Node("Music", parent).Add(new AudioClipPlayer
            {
                AudioClip = clip,
                AudioType = type,
                VolumeScale = volume,
                PlayOnStart = true,
            });
        }

        /// <summary>
        /// A canvas behind everything, which loads the scene's background.
        /// It gets a dependency scope of its own if none lies above it.
        /// </summary>
        public Node SceneBackground(bool flowIcons = false)
        {
            var canvas = parent.RootCanvas("BackgroundCanvas", DrawPass.Background).Node;
            if (canvas.GetAbove<DependencyScope>() is null)
                canvas.Add(new DependencyScope());
            canvas.Add(new BackgroundLoadController { BackgroundParent = canvas.Overlay("BackgroundParent") });
            if (flowIcons)
            {
                canvas.Add(new FlowIconsView { Icons = canvas.FlowIcons() });
                canvas.Add(new FlowIconsController { PlayOnAwake = true, SwitchIconOnLoaded = true });
            }

            return canvas;
        }
    }
}
