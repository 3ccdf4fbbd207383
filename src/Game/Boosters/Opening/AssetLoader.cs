/*
 * Passes loading and release to Assets; whoever receives an instance gives it back through
 * ReleaseInstance.
 */
namespace Vantrel.Game.Boosters.Opening;

/// <summary>Loads an environment by its address.</summary>
public class AssetLoader(string environmentReference) : IAssetLoader
{
    public virtual Task<Node?> InstantiateAsync() => Assets.InstantiateAsync(environmentReference);

    public void ReleaseInstance(Node instance) => Assets.Release(instance);
}
