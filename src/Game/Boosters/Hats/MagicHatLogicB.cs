using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Model.Modes;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Hats;

/// <summary>The wizard hat rewards a winning streak with magic items, which it throws into the box.</summary>
public sealed class MagicHatLogicB(Node topEffectCamera, MagicHatSettingB settings, IServiceProvider serviceProvider)
    : BoosterLogic(serviceProvider)
{
    // Only a game with magic tiles can take the balls in. In any other they would lie in the box for the whole level.
    protected override bool IsUsage(IGame game, BoosterUsage usage) => usage.WizardHatLevel > 0 && game is MagicTilesGame;

    protected override IFunctionManager CreateFunctionManager(IGame game) => new MagicHatFunctionManagerB();

    protected override int GetModelDelayTime() => 500;

    protected override IAssetLoader CreateAssetLoader(BoosterUsage usage)
    {
        var loader = new MagicHatAssetLoaderB(settings.EnvironmentReference, settings.GetMagicHat(usage.WizardHatLevel));
        return UseFrameTimeAnnotation(loader, PageStage.MagicHat);
    }

    protected override IAnimationBuilder CreateAnimationBuilder(IGame game, BoosterUsage usage, Node root) =>
        CreateMagicHatAnimationBuilder((MagicTilesGame)game, usage.WizardHatLevel, root.Require<MagicHatEnvironmentB>());

    private MagicHatAnimationBuilderB CreateMagicHatAnimationBuilder(MagicTilesGame game, int level, MagicHatEnvironmentB environment) =>
        new(environment, settings.GetMagicHat(level), game, topEffectCamera);
}
