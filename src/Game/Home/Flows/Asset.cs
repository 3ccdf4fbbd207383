namespace Vantrel.Game.Home.Flows;

public interface IAsset<out T> : IDisposable
{
    T Instance { get; }
}

public interface IAssetsResolver
{
    /// <summary>Loads inside the call, and throws for an unknown address.</summary>
    IAsset<T> Resolve<T>(string uri) where T : class;
}

/// <summary>A loaded asset that is held until it is disposed.</summary>
public sealed class AddressableAsset<T>(AssetRef<T> handle) : IAsset<T> where T : class
{
    public T Instance { get; } = handle.Get();

    public void Dispose() => handle.Release();
}

public sealed class AddressableAssetsResolver : IAssetsResolver
{
    public IAsset<T> Resolve<T>(string uri) where T : class => new AddressableAsset<T>(uri);
}
