/*
 * Supplies the magnet's steps to BoosterLogic, which calls them in a fixed order: the function
 * manager is created and executed, then the environment loads, and then the animation builder is
 * made. The field _functionManager carries the removed entities from the first step to the last.
 */
using Vantrel.Game.Boosters.Dressing;
using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Magnet;

/// <summary>The magnet: a flying saucer carries off up to five sets before the level starts.</summary>
public sealed class UFOLogic(UFOSettings settings, IServiceProvider serviceProvider) : BoosterLogic(serviceProvider)
{
    private UFOFunctionManager? _functionManager;

    protected override bool IsUsage(IGame game, BoosterUsage usage) => usage.IsMagnetUsed;

    protected override IFunctionManager CreateFunctionManager(IGame game) => _functionManager = new UFOFunctionManager(game);

    protected override IAssetLoader CreateAssetLoader(BoosterUsage usage) =>
        UseFrameTimeAnnotation(new AssetLoader(settings.EnvironmentReference), PageStage.Ufo);

    /// <summary>
    /// Relies on CreateFunctionManager and Execute having run: the field would otherwise be null or
    /// its list empty. The spread copies the nodes into a collection separate from that list.
    /// </summary>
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
