namespace Vantrel.Game.Boosters.Opening;

/// <summary>Loads an environment by its address.</summary>
public sealed class AssetLoader(string environmentReference) : IAssetLoader
{
    public Task<Node?> InstantiateAsync() => Assets.InstantiateAsync(environmentReference);

    public void ReleaseInstance(Node instance) => Assets.Release(instance);
}
