using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Model.Modes;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Hats;

/// <summary>The wizard hat rewards a winning streak with magic items, which it throws into the box.</summary>
public sealed class MagicHatLogicB(Node topEffectCamera, MagicHatSettingB settings, IServiceProvider serviceProvider) : BoosterLogic(serviceProvider)
{
    // Any other game could not take the balls, which would roll about for the whole level.
    protected override bool IsUsage(IGame game, BoosterUsage usage) => usage.WizardHatLevel > 0 && game is MagicTilesGame;

    protected override IFunctionManager CreateFunctionManager(IGame game) => new MagicHatFunctionManagerB();

    protected override int GetModelDelayTime() => 500;

    protected override IAssetLoader CreateAssetLoader(BoosterUsage usage) =>
        UseFrameTimeAnnotation(new MagicHatAssetLoaderB(settings.EnvironmentReference, settings.GetMagicHat(usage.WizardHatLevel)), PageStage.MagicHat);

    protected override IAnimationBuilder CreateAnimationBuilder(IGame game, BoosterUsage usage, Node root) =>
        CreateMagicHatAnimationBuilder((MagicTilesGame)game, usage.WizardHatLevel, root.Require<MagicHatEnvironmentB>());

    private MagicHatAnimationBuilderB CreateMagicHatAnimationBuilder(MagicTilesGame game, int level, MagicHatEnvironmentB environment) =>
        new(environment, settings.GetMagicHat(level), game, topEffectCamera);
}
