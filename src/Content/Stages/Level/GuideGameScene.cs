/*
 * Registers the tutorial's scene with its settings, hand and board, and builds them on demand. The
 * settings hold only the addresses of hand and board, so both templates are found by address when
 * the tutorial wants them. Build makes the connector first and the stage second, then gives the
 * connector the stage's canvas, containers and layers.
 */
using Vantrel.Content.Configuration;
using Vantrel.Game.Connectors.Tutorial;
using Vantrel.Game.Core;
using Vantrel.Game.Logic;
using Vantrel.Game.Logic.Phases;

namespace Vantrel.Content.Stages.Level;

/// <summary>The tutorial's scene, its nine items and its hand.</summary>
public static class GuideGameScene
{
    private const string Settings = "Level/GuideSettings";
    private const string Hand = "Level/GuideHand";
    private const string Board = "Level/GuideItems";
    private const float HandSize = 256;
    private const float ItemHeight = -0.5f;

    /// <summary>
    /// The finger tip's place within the hand picture, measured from the picture's corner;
    /// BuildHand shifts the picture by it.
    /// </summary>
    private static readonly Vector2 _fingerTip = new(96, 10);

    /// <summary>
    /// Three of each kind on a grid of three by three, with steps of 2.3 across and 2.5 along. The
    /// nine places are all different, and each row and each column holds every kind once. Keep both
    /// in mind when moving an item.
    /// </summary>
    private static readonly (string Kind, Vector2[] Places)[] _items =
    [
        ("Apple", [new(0, 0), new(-2.3f, 2.5f), new(2.3f, -2.5f)]),
        ("Banana", [new(0, 2.5f), new(2.3f, 0), new(-2.3f, -2.5f)]),
        ("SailingBoat", [new(2.3f, 2.5f), new(-2.3f, 0), new(0, -2.5f)]),
    ];

    public static void Register()
    {
        Assets.Register(Settings, () => new GuideSettings { HandReference = Hand, ObjectsRootReference = Board });
        Assets.RegisterTemplate(Hand, BuildHand);
        // BuildItems instantiates its items at once and cannot wait, so the templates of all three
        // kinds are prepared beforehand, side by side.
        Assets.RegisterTemplate(Board, BuildItems, () => Task.WhenAll(_items.Select(item => Item(item.Kind).Prepare())));
        Scenes.Register(SceneKeys.GuideGame, Build);
    }

    private static void Build(Node root)
    {
        // Must exist before LevelStage.Build, whose combo bar searches the root for a connector.
        // The properties set below come from the stage and so can only follow afterwards.
        var connector = new Node("Connector", root).Add(new GuideGameConnector
        {
            GuideSettings = Assets.Require<GuideSettings>(Settings),
            ScriptableLogicManager = Assets.Require<ScriptableLogicManager>(LevelLogics.GuideGame),
            GameTime = LevelAssets.GameTime,
            ObservableGameInteraction = LevelAssets.Interaction,
            ComboFrozenChannel = LevelAssets.ComboFrozen,
            BuildAreaMaxWidth = MainGameScene.DropWidth,
            BuildAreaMaxLength = MainGameScene.DropLength,
        });
        var stage = LevelStage.Build(root, isTutorial: true);
        connector.Canvas = stage.Canvas;
        connector.ObjectContainer = stage.ObjectContainer;
        connector.Transition = stage.Transition;
        connector.UIPositionConversion = stage.PositionConversion;
        connector.HandParent = stage.Flights;
    }

    private static Template Item(string kind) => Assets.Require<Template>($"Items/{kind}");

    private static void BuildItems(Node root)
    {
        foreach (var (kind, places) in _items)
        {
            foreach (var place in places)
            {
                var item = Item(kind).Instantiate(root);
                // The second number of a place is depth, not height: (2.3, -2.5) becomes (2.3,
                // -0.5, -2.5). The turn by 90 degrees lays the item flat under the camera, which
                // looks straight down.
                item.LocalPosition = new Vector3(place.X, ItemHeight, place.Y);
                item.LocalAngles = new Vector3(90, 0, 0);
            }
        }
    }

    /// <summary>The hand comes in from the lower right and presses, and a ring spreads from its finger tip.</summary>
    private static void BuildHand(Node root)
    {
        root.Sized(0, 0);
        root.Image(new RingShape(Color.White, Color.White, Width: 10), 0, 0, 190, 190).Named("Ring");
        // Places the picture so that the finger tip, not the middle, lies on the ring's centre:
        // 128 - 96 = 32 and 128 - 10 = 118.
        var middle = new Vector2(HandSize / 2) - _fingerTip;
        root.Part("Hand", 0, 0).Picture("GuideHand", middle.X, middle.Y, HandSize);
        // The hand arrives by 0.35 s, is pressed smallest at 0.42 s, and leaves between 0.7 and
        // 1.15 s. The ring starts to show at 0.39 s, just before the press is deepest, and is gone
        // at 1.1 s, which leaves a short rest before the loop begins again at 1.3 s.
        root.Add(StatePlayer.Looping(new Timeline("Tap", 1.3f)
            .On("Hand")
            .OffsetX((0, 46), (0.35f, 0, Ease.InOutSine), (0.7f, 0), (1.15f, 46, Ease.InOutSine))
            .OffsetY((0, -64), (0.35f, -8, Ease.InOutSine), (0.7f, -8), (1.15f, -64, Ease.InOutSine))
            .Scale((0, 1), (0.3f, 1), (0.42f, 0.86f, Ease.OutQuad), (0.7f, 1, Ease.OutBack))
            .On("Ring")
            .Scale((0.4f, 0.4f), (1.1f, 1.3f, Ease.OutQuad))
            .Alpha((0.39f, 0), (0.45f, 1), (1.1f, 0, Ease.InQuad))));
    }
}
