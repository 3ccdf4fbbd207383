/*
 * Builds two debug scenes, one that drops models into a play box and one that shows packs on
 * stands. Register ties each builder to its scene key. A builder first creates a connector, then
 * makes the cameras, canvases and containers and assigns them to it, and the buttons call the
 * connector's handlers. AddHead gives both scenes the same top rows, so one can switch to the
 * other.
 */
using Vantrel.Content.Stages.Level;
using Vantrel.Content.Views;
using Vantrel.Game.Core;
using Vantrel.Game.Debugging.Viewers;

namespace Vantrel.Content.DebugTools;

/// <summary>The two scenes that show the items outside a level. Their buttons keep clear of the banner's strip.</summary>
internal static class DebugScenes
{
    private const float PagerY = 220;
    private const float MarkerY = 1555;
    private const int Markers = 5;
    private const float MarkerSpacing = 204;
    private const int Stands = 8;
    private const float ViewAngle = 20;

    private static readonly Vector2 _standSpacing = new(2.5f, 1.9f);

    public static void Register()
    {
        Scenes.Register(SceneKeys.DebugModel, BuildModels);
        Scenes.Register(SceneKeys.DebugNewPack, BuildPacks);
    }

    private static void BuildModels(Node root)
    {
        var connector = new Node("Connector", root).Add(new DebugConnector());
        LevelStage.AddMainCamera(root);
        LevelStage.AddLight(root);
        connector.UICamera = root.UICamera();
        root.SceneBackground();
        Assets.Instantiate("Models/Tray", root);
        var slots = root.RootCanvas("SlotCanvas", DrawPass.Background, order: 1).Node;
        // Integer division makes the range start at -2, so five markers get the places -2 to 2 and
        // the x values 132, 336, 540, 744 and 948. The row is centred on 540 for an odd count;
        // four markers would give -2 to 1 and sit too far left.
        connector.SelectsParent = [.. Enumerable.Range(-Markers / 2, Markers).Select(place => Marker(slots, 540 + place * MarkerSpacing))];
        connector.Canvas = root.RootCanvas();
        // The play box is built from the canvas rectangle, so the canvas has to be assigned first.
        // In the same way, CollectionSlot must exist before the pool that takes it.
        connector.ObjectContainer = PlayBoxGeometry.Build(root, connector.Canvas.Node.Rect());
        connector.CollectionSlot = new Node("CollectionSlot", root);
        connector.TransformObjectPool = new(connector.CollectionSlot);
        AddModelControls(connector.Canvas.Node, connector);
    }

    private static Node Marker(Node canvas, float x) => canvas.Inset(x, MarkerY, 190, 190, InsetShape.Place).Named("Marker").Node;

    private static void AddModelControls(Node canvas, DebugConnector connector)
    {
        // The four buttons are 236 wide and 260 apart, which leaves a gap of 24 between
        // neighbours.
        const float RowY = 1716;
        connector.Title = AddHead(canvas, connector.OnHomeClick, connector.OnLeftClick, connector.OnRightClick);
        connector.SlotAngles = canvas.Label("", 540, RowY + 110, 44);
        canvas.Button("Drop", 150, RowY, Tone.Green, 236, 104).OnClick(connector.OnPushClick);
        canvas.Button("Clear", 410, RowY, Tone.Pink, 236, 104).OnClick(connector.OnClearClick);
        canvas.Button("Tilt +", 670, RowY, Tone.Blue, 236, 104).OnClick(connector.OnIncreaseAngleClick);
        canvas.Button("Tilt -", 930, RowY, Tone.Blue, 236, 104).OnClick(connector.OnDecreaseAngleClick);
    }

    /// <summary>Adds the buttons that lead to other scenes and the two paging arrows. Returns the title between the arrows.</summary>
    private static Text AddHead(Node canvas, Action home, Action left, Action right)
    {
        // The scene buttons use this manager, while Home and the arrows use the handlers passed
        // in, since each connector brings its own. The title is returned empty for the connector
        // to fill.
        var manager = canvas.Add(new DebugSceneManager());
        canvas.Button("Models", 270, 80, Tone.Violet, 250, 100).OnClick(manager.OnModelDebugClick);
        canvas.Button("Packs", 540, 80, Tone.Violet, 250, 100).OnClick(manager.OnNewPackDebugClick);
        canvas.Button("Home", 810, 80, Tone.Green, 250, 100).OnClick(home);
        canvas.Button("<", 205, PagerY, Tone.Blue, 120, 104).OnClick(left);
        canvas.Button(">", 875, PagerY, Tone.Blue, 120, 104).OnClick(right);
        return canvas.Label("", 540, PagerY, 52);
    }

    private static void BuildPacks(Node root)
    {
        var connector = new Node("Connector", root).Add(new DebugNewPackConnector());
        var eye = new Node("MainCamera", root) { LocalAngles = new(ViewAngle, 0, 0) };
        // Forward follows from the angles, so these are set first. The camera then stands 20 units
        // back along its line of sight and looks at the origin, around which the stands are laid
        // out.
        eye.Position = -20 * eye.Forward;
        eye.Add(new Camera { IsMain = true, OrthographicSize = 5, Layers = LayerMask.Of(Layer.Default, Layer.NewPack) });
        root.UICamera();
        root.SceneBackground();
        connector.Canvas = root.RootCanvas();
        connector.Title = AddHead(connector.Canvas.Node, connector.OnHomeClick, connector.OnLeftClick, connector.OnRightClick);
        connector.NewPackManager = new Node("NewPackManager", root).Add(new NewPackManager
        {
            ParentTransforms = [.. Enumerable.Range(0, Stands).Select(index => Stand(root, eye, index))],
        });
    }

    /// <summary>A model is centred on the stand's node, so the disc hangs below that.</summary>
    private static Node Stand(Node root, Node eye, int index)
    {
        // Gives two columns and, through integer division, four rows. Index 0 comes to (-1.25,
        // 2.565) and index 7 to (1.25, -3.135).
        var place = new Vector2(index % 2 - 0.5f, 1.35f - index / 2) * _standSpacing;
        // The offsets run along the camera's right and up axes, so the grid faces the tilted view
        // squarely. The camera must have its angles by now.
        var stand = new Node("Stand", root) { Position = place.X * eye.Right + place.Y * eye.Up };
        Assets.Instantiate("Models/ExhibitStand", stand).LocalPosition = new(0, -0.6f, 0);
        return stand;
    }
}
