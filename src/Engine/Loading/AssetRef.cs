namespace Vantrel.Engine.Loading;

/// <summary>An address inside data. It loads at first use and keeps the result until it is released.</summary>
public sealed class AssetRef<T>(string address) where T : class
{
    public LoadState State { get; private set; }

    /// <summary>What was loaded; null before that and after a release.</summary>
    public T? Asset { get; private set; }

    public static implicit operator AssetRef<T>(string address) => new(address);

    /// <summary>Throws when nothing is registered at the address.</summary>
    public T Get()
    {
        Asset ??= Assets.Require<T>(address);
        State = LoadState.Finished;
        return Asset;
    }

    public async Task<T> GetAsync(CancellationToken token = default)
    {
        if (Asset is not null)
            return Asset;
        State = LoadState.Running;
        try
        {
            await Assets.LoadAsync<T>(address, token);
            return Get();
        }
        finally
        {
            State = Asset is null ? LoadState.None : LoadState.Finished;
        }
    }

    public void Release()
    {
        Asset = null;
        State = LoadState.None;
    }

    public override string ToString() => address;
}

public enum LoadState { None, Running, Finished }
