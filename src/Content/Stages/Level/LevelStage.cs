using Vantrel.Content.Effects;
using Vantrel.Content.Views;
using Vantrel.Content.Views.InLevel;
using Vantrel.Game.Connectors;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.LevelScene;
using Vantrel.Game.Logic;

namespace Vantrel.Content.Stages.Level;

/// <summary>All that the level and the tutorial show, but for their views: box, cameras, slot bar, stars, combo and cover.</summary>
public sealed class LevelStage
{
    public const string LightAddress = "Level/Light";
    public const string FlyingStarAddress = "UI/FlyingStar";
    public const string SlotObjectScaleAddress = "Shared/SlotObjectScale";

    private static readonly Vector3 _eye = new(0, 28, 2.8f);
    private static readonly Vector3 _straightDown = new(90, 0, 0);

    private LevelStage(Node root, bool isTutorial)
    {
        Root = root;
        IsTutorial = isTutorial;
        MainCamera = AddMainCamera(root);
        TopEffectCamera = AddBoardCamera(root, "TopEffectCamera", LayerMask.Of(Layer.TopEffect)).Hidden();
        UICamera = root.UICamera().With(camera => camera.Node.Add(new CameraSizeAdaptor()));
        root.SceneBackground();
        SlotCanvas = root.RootCanvas("SlotCanvas", DrawPass.Scene).Node;
        Canvas = root.RootCanvas();
        Hud = Canvas.Node.Overlay("Hud");
        Flights = Canvas.Node.Overlay("Flights").Add(new AboveRootView()).Node;
        ObjectContainer = PlayBoxGeometry.Build(root, Canvas.Node.Rect());
        Transition = new Transition(TransitionCover.Build(new Node("Transition", root)));
    }

    public static FloatVariable SlotObjectScale => Assets.Require<FloatVariable>(SlotObjectScaleAddress);

    public Node Root { get; }
    public bool IsTutorial { get; }
    public Camera MainCamera { get; }
    public Camera UICamera { get; }

    /// <summary>
    /// Shows the top effect layer from the main camera's place.
    /// Its node starts inactive, and the boosters make it an overlay of the main camera.
    /// </summary>
    public Camera TopEffectCamera { get; }

    /// <summary>A canvas over the board and under the collected items.</summary>
    public Node SlotCanvas { get; }

    /// <summary>The router's canvas.</summary>
    public Canvas Canvas { get; }

    /// <summary>A layer as large as the screen, under the root view.</summary>
    public Node Hud { get; }

    /// <summary>A layer as large as the screen for things that fly, over the root view and under the dialogs.</summary>
    public Node Flights { get; }

    public Node ObjectContainer { get; }
    public Transition Transition { get; }
    public UIPositionConversion PositionConversion => new(MainCamera, UICamera);

    public static void Register()
    {
        Assets.Register(SlotObjectScaleAddress, () => new FloatVariable { InitialValue = 1 });
        Assets.RegisterTemplate(LightAddress, root =>
            new Node("Directional Light", root) { LocalAngles = new(59, 132, 0) }.Add(new Light()));
        Assets.RegisterTemplate(FlyingStarAddress, root =>
            root.Sized(72, 72).Add(new Image { Sprite = Surfaces.SpriteAt("Star"), Glow = new Glow(7, Color.White) }));
        ComboHud.Register();
    }

    /// <summary>Call it after the scene's connector is made, because the combo bar looks the connector up while it is built.</summary>
    public static LevelStage Build(Node root, bool isTutorial)
    {
        var stage = new LevelStage(root, isTutorial);
        stage.AddAmbience();
        SlotBar.AddTo(stage);
        CollectEffects.AddTo(stage);
        CollectEffects.AddConfetti(stage).Bind(ComboHud.AddTo(stage).DisableComboBarDecline);
        StarHud.AddTo(stage);
        if (!isTutorial)
            AdBreakView.AddController(root);
        return stage;
    }

    public static Camera AddMainCamera(Node root)
    {
        var camera = AddBoardCamera(root, "MainCamera", LayerMask.AllBut(Layer.NewPack, Layer.TopEffect));
        camera.IsMain = true;
        camera.Node.Add(new CameraAnchorProvider { RuntimeAnchor = CoreAssets.MainCamera });
        camera.Node.Add(new CollectedObjects { RenderingLayerMask = 2 });
        return camera;
    }

    private static Camera AddBoardCamera(Node root, string name, LayerMask layers) =>
        new Node(name, root) { Position = _eye, LocalAngles = _straightDown }
            .Add(new Camera { Far = 40, Layers = layers })
            .With(camera => camera.Node.Add(new CameraSizeAdaptor()));

    private void AddAmbience()
    {
        AddLight(Root);

        Root.Music("MusicLevel");
        if (!IsTutorial)
            new Node("LevelWatcher", Root).Add(new LevelWatcher { IntReactiveChannel = LevelAssets.Level });
    }

    public static void AddLight(Node root) => new Node("Light", root).Add(new AssetReferenceLoader
    {
        VariantsEnable = Assets.Adopt(new BoolReactiveChannel()),
        DefaultAsset = LightAddress,
        VariantsAsset = LightAddress,
    });
}
