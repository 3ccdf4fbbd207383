namespace Vantrel.Game.Model;

/// <summary>A saved record together with the right to save it.</summary>
public interface IStorable<out T>
{
    T Data { get; }

    void Commit();
}

public sealed class Storable<T>(IStorage<T> storage, Func<T> getData) : IStorable<T>
{
    public T Data => getData();

    public void Commit() => storage.Save();
}

public interface IStorage<out T>
{
    /// <summary>The name of the file in the data directory.</summary>
    string Key { get; }

    T Load();
    void Save();
}

/// <summary>One of the game's saved records. A change that nobody commits is never written, not even on pause or quit.</summary>
public sealed class JsonStorage<T>(string key, Func<T>? create = null) : JsonFile<T>(key, create), IStorage<T>;
