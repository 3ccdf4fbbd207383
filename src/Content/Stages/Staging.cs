using Vantrel.Game.Core;
using Vantrel.Game.Core.Anchors;
using Vantrel.Game.Core.Widgets;

namespace Vantrel.Content.Stages;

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
    }
}
