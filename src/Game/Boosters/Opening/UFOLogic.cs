using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Opening;

/// <summary>The magnet: a flying saucer carries off up to five sets before the level starts.</summary>
public sealed class UFOLogic(UFOSettings settings, IServiceProvider serviceProvider) : BoosterLogic(serviceProvider)
{
    private UFOFunctionManager? _functionManager;

    protected override bool IsUsage(IGame game, BoosterUsage usage) => usage.Items.Contains(ItemNames.Magnet);

    protected override IFunctionManager CreateFunctionManager(IGame game) => _functionManager = new UFOFunctionManager(game);

    protected override IAssetLoader CreateAssetLoader(BoosterUsage usage) =>
        UseFrameTimeAnnotation(new AssetLoader(settings.EnvironmentReference), PageStage.Ufo);

    protected override IAnimationBuilder CreateAnimationBuilder(IGame game, BoosterUsage usage, Node root)
    {
        root.Require<MaterialModifier>().Material.SetColor(Material.RimColorName, settings.EdgeLightColor);
        var environment = root.Require<UFOEnvironment>();
        return new UFOAnimationBuilder
        {
            UFOTransform = environment.UFO,
            RemovedGameObjects = [.. _functionManager!.RemovedEntities.Select(entity => entity.Node)],
            RemovedGameObjectsParent = environment.MovedGameObjectsParent,
            HighLightController = root.Require<HighLightController>(),
            RenderingLayerMaskController = root.Require<RenderingLayerMaskController>(),
            UfoVibrationChannel = environment.OneShotVibrationChannel,
        };
    }
}

/// <summary>Takes the magnet's sets out of play, and remembers their items for the saucer.</summary>
public sealed class UFOFunctionManager(IGame game) : IFunctionManager
{
    private readonly List<Entity> _removedEntities = [];

    public RemovePairs Function => field ??= new(GetRemovableCollection, Remove);
    public IReadOnlyList<Entity> RemovedEntities => _removedEntities;

    public void Execute() => Function.Execute();

    private IRemovable[] GetRemovableCollection() => game.Removables();

    private bool Remove(IRemovable removable)
    {
        if (!game.Remove(removable))
            return false;
        removable.OnRemove();
        _removedEntities.Add((Entity)removable);
        return true;
    }

    public void Dispose() => Function.Dispose();
}

/// <summary>
/// The saucer is drawn by a camera of its own. The items that it lifts are drawn by the main camera,
/// so they hang on a carrier node above the box that follows the saucer across the screen.
/// </summary>
public sealed class UFOEnvironment : Component
{
    private const float CarrierDepth = 10;

    public required Node UFO { get; set; }
    public required Node MoveTarget { get; set; }
    public required Node MovedGameObjectsParent { get; set; }
    public CameraAnchor? MainCameraAnchor { get; set; }
    public CameraAnchor? UICameraAnchor { get; set; }
    public required PositionConversion PositionConversion { get; set; }
    public OneShotVibrationChannel? OneShotVibrationChannel { get; set; }

    protected override void OnAfterUpdate() =>
        MovedGameObjectsParent.Position = PositionConversion.SourceToTarget(MoveTarget.Position, CarrierDepth);
}

/// <summary>The environment of the magnet, and the colour of the rim round the items that it lifts.</summary>
public sealed class UFOSettings : SettingsAsset
{
    public required string EnvironmentReference { get; set; }
    public Color EdgeLightColor { get; set; }
}
