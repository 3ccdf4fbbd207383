namespace Vantrel.Game.Core.Records;

/// <summary>One record under one key.</summary>
public interface IRecordStorage<T>
{
    string Key { get; }

    /// <summary>Reads the record anew; a missing or damaged one gives a fresh record.</summary>
    T Load();

    void Clear();

    void Save(T data);
}

/// <summary>A record in a JSON file. Unlike with the player's profile, an error of the disk while reading reaches the caller.</summary>
public class RecordStorage<T>(string key, Func<T>? create = null) : JsonFile<T>(key, create), IRecordStorage<T>
{
    protected override string? ReadText() => File.ReadAllText(StoragePath);
}
