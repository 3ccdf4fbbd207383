namespace Vantrel.Game.Home.Flows.Provisions;

/// <summary>A loaded asset that is held until it is disposed.</summary>
public sealed class AddressableAsset<T>(AssetRef<T> handle) : IAsset<T> where T : class
{
    public T Instance { get; } = handle.Get();

    public void Dispose() => handle.Release();
}
