using Vantrel.Content.Sounds;
using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;

namespace Vantrel.Content.Boosters;

/// <summary>What the boosters' shows are built from.</summary>
internal static class ShowParts
{
    /// <summary>World units for one design pixel.</summary>
    public const float Pixel = CanvasMetrics.WorldUnitsPerUnit;

    private const float ModelDistance = 20;
    private const int PulseMilliseconds = 5;

    public static OneShotVibrationChannel Pulse() => new() { DurationInMilliseconds = PulseMilliseconds };

    public static AssetRef<SoundClip> Sound(string name) => SoundCatalog.Folder + name;

    public static void Sounds(this GameEvent moment, string name) => moment.Bind(() => Sounder.Play(name));

    public static Task Prepare(params IEnumerable<string> templates) =>
        Task.WhenAll(templates.Select(address => Assets.Require<Template>(address).Prepare()));

    extension(Node root)
    {
        /// <summary>An upright camera drawn over the scene. It stands so far from the box that it sees only its own models.</summary>
        public Camera OverlayCamera(float x)
        {
            var camera = new Node("Camera", root) { LocalPosition = new(x, 0, 0) }.Add(new Camera());
            camera.Node.Add(new CameraAttacher { BaseCameraAnchor = CoreAssets.MainCamera, AttachedCamera = camera });
            return camera;
        }

        /// <summary>
        /// A canvas over the whole screen that takes no taps.
        /// In any pass before the interface's, it is drawn below the HUD.
        /// </summary>
        public Node Sheet(string name, DrawPass pass) =>
            new Node(name, root).Add(new Canvas { Pass = pass, Order = 1, CatchesTaps = false }).Node;

        public Image Dimming() => root.Overlay("Dimming").Add(new Image { Color = Palette.Dusk.WithAlpha(0) });

        /// <summary>Puts the node and all below it on a layer.</summary>
        public void PutOn(Layer layer)
        {
            root.Layer = layer;
            foreach (var child in root.Children)
                child.PutOn(layer);
        }
    }

    /// <summary>A hidden node in the middle of a camera's view.</summary>
    public static Node Centre(this Camera camera, string name) =>
        new Node(name, camera.Node) { LocalPosition = new(0, 0, ModelDistance) }.Hidden();

    /// <summary>
    /// Curve keys that start at 0, swing to either side in turn, and end at 0.
    /// The swings grow or shrink from <paramref name="first"/> to <paramref name="last"/>.
    /// </summary>
    public static IEnumerable<CurveKey> Jiggle(float from, float until, int swings, float first, float last) =>
    [
        new(from, 0),
        .. Enumerable.Range(0, swings).Select(swing => new CurveKey(
            float.Lerp(from, until, (swing + 0.5f) / swings),
            float.Lerp(first, last, swing / (swings - 1f)) * (swing % 2 == 0 ? 1 : -1),
            Ease.InOutSine)),
        new(until, 0, Ease.InOutSine),
    ];

    /// <summary>Fades all the models on and below the node.</summary>
    public static Timeline Opacity(this Timeline timeline, params CurveKey[] keys) => timeline.Track((node, _) =>
    {
        var curve = new Curve(keys);
        var renderers = node.AllBelow<MeshRenderer>();
        return time =>
        {
            foreach (var renderer in renderers)
                renderer.Material.Color = renderer.Material.Color.WithAlpha(curve.Evaluate(time));
        };
    });
}
