using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Opening;

/// <summary>
/// A booster acts once, before the player may tap: it changes the game at once, and then shows what it did
/// with an environment (a small scene with the booster's models) that exists only for the length of the show.
/// </summary>
public abstract class BoosterLogic(IServiceProvider serviceProvider) : IBoosterPlay, IGameNext, IGameRelease
{
    public bool Enable { get; set; } = true;

    protected IGame? Game { get; private set; }

    public void OnNext(IGame game) => Game = game;

    public async Task OnPlayAsync(BoosterUsage usage, CancellationToken cancellationToken)
    {
        if (Game is not { IsVictory: false } game || !IsUsage(game, usage))
            return;
        var functionManager = CreateFunctionManager(game);
        functionManager.Execute();
        await PlayBoosterAsync(game, usage, cancellationToken);
        functionManager.Dispose();
    }

    protected virtual async Task PlayBoosterAsync(IGame game, BoosterUsage usage, CancellationToken cancellationToken)
    {
        await Wait.RealSeconds(GetModelDelayTime() / 1000.0, cancellationToken);
        var loader = CreateAssetLoader(usage);
        var root = await loader.InstantiateAsync();
        if (!root.Alive())
            return;

        // A game that was released during the load has no items left to show.
        if (Game == game)
            await PlayBoosterAnimation(CreateAnimationBuilder(game, usage, root).Build(), cancellationToken);
        loader.ReleaseInstance(root);
    }

    /// <summary>A cancelled show jumps to its end, which puts everything it has borrowed back in its place.</summary>
    private static async Task PlayBoosterAnimation(Tween tween, CancellationToken cancellationToken)
    {
        if (await tween.End(cancellationToken) == TweenEnd.Cancelled)
            tween.Kill(complete: true);
    }

    public void OnRelease() => Game = null;

    protected abstract bool IsUsage(IGame game, BoosterUsage usage);

    protected abstract IFunctionManager CreateFunctionManager(IGame game);

    /// <summary>The real milliseconds between the change to the game and the show.</summary>
    protected virtual int GetModelDelayTime() => 0;

    protected abstract IAssetLoader CreateAssetLoader(BoosterUsage usage);

    protected abstract IAnimationBuilder CreateAnimationBuilder(IGame game, BoosterUsage usage, Node root);

    protected IAssetLoader UseFrameTimeAnnotation(IAssetLoader loader, PageStage pageStage) =>
        serviceProvider.GetService<IFrameTimeAnnotation>().Service is { } annotation
            ? new FrameTimeAnnotationAssetLoader(loader, annotation) { PageStage = pageStage }
            : loader;
}

/// <summary>The change that a booster makes to the game.</summary>
public interface IFunctionManager : IDisposable
{
    void Execute();
}

/// <summary>Brings the environment of a booster into the scene, and takes it out again.</summary>
public interface IAssetLoader
{
    Task<Node?> InstantiateAsync();

    void ReleaseInstance(Node instance);
}

/// <summary>Loads an environment by its address.</summary>
public class AssetLoader(string environmentReference) : IAssetLoader
{
    public virtual Task<Node?> InstantiateAsync() => Assets.InstantiateAsync(environmentReference);

    public void ReleaseInstance(Node instance) => Assets.Release(instance);
}

/// <summary>Labels the frames with a booster's page stage from the moment its environment loads.</summary>
public sealed class FrameTimeAnnotationAssetLoader(IAssetLoader assetLoader, IFrameTimeAnnotation frameTimeAnnotation) : IAssetLoader
{
    public PageStage PageStage { get; set; }

    public Task<Node?> InstantiateAsync()
    {
        frameTimeAnnotation.Set(new Annotation(PageStage: PageStage));
        return assetLoader.InstantiateAsync();
    }

    public void ReleaseInstance(Node instance) => assetLoader.ReleaseInstance(instance);
}

/// <summary>Makes the show of a booster, which starts by itself.</summary>
public interface IAnimationBuilder
{
    Tween Build();
}
