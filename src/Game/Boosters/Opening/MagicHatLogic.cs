using Vantrel.Game.Core.Performance;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Modes;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Opening;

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

/// <summary>Changes nothing: the balls join the game only when they have landed.</summary>
public sealed class MagicHatFunctionManagerB : IFunctionManager
{
    public void Execute()
    {
    }

    public void Dispose()
    {
    }
}

/// <summary>Loads the environment for one level of the hat.</summary>
public sealed class MagicHatAssetLoaderB(string environmentReference, MagicHatB hat) : AssetLoader(environmentReference)
{
    public MagicHatB MagicHat => hat;
}

/// <summary>The root of the wizard hat's show.</summary>
public sealed class MagicHatEnvironmentB : Component
{
    public const string ModelName = "MagicHat_Animation";

    /// <summary>The parent of the hat's model, and of whatever must stay visible after the model is hidden.</summary>
    public required Node HatParent { get; set; }

    public MagicHatAnimationEventsB AnimationEvents { get; } = new();
}

/// <summary>The environment of the wizard hat, and what the hat wears and throws at each of its levels.</summary>
public sealed class MagicHatSettingB : SettingsAsset
{
    public required IReadOnlyList<MagicHatB> MagicHats { get; set; }
    public required string EnvironmentReference { get; set; }

    public MagicHatB GetMagicHat(int level) =>
        MagicHats.FirstOrDefault(hat => hat.Level == level)
        ?? throw new ArgumentException($"\"{Name}\" has no hat of level {level}.", nameof(level));
}

/// <summary>One level of the hat. It throws its balls in their order, nine at most.</summary>
public sealed record MagicHatB(
    int Level, IReadOnlyList<MagicHatEntityReference> HatEntityReferences, Material[] HatMaterials, Material[] WandMaterials);

/// <summary>A ball: the name of its magic tile, and that of its node below "Ball".</summary>
public sealed record MagicHatEntityReference(string Name, string ReferenceName, Vector3 CollectRotation = default)
{
    public int ItemId => StableHash.Of(Name);
    public Vector3 CollectScale => ModelReference.DefaultCollectScale;
    public Vector3 CenterOffset => Vector3.Zero;
}

/// <summary>The first form of the wizard hat. It keeps its place among the boosters, but never plays.</summary>
public sealed class MagicHatLogic(MagicHatSettings settings) : IBoosterPlay
{
    public bool Enable { get; set; } = true;
    public MagicHatSettings Settings => settings;

    public Task OnPlayAsync(BoosterUsage usage, CancellationToken cancellationToken) => Task.CompletedTask;
}

public sealed class MagicHatSettings : SettingsAsset;

/// <summary>The wizard hat needs its scene's camera, so settings cannot make its logic. Nothing in the game uses it.</summary>
public sealed class ScriptableMagicHatLogic : ScriptableLogic
{
    public override ILogic CreateLogic() => throw new NotImplementedException("The level's connector makes the wizard hat's logic.");
}
