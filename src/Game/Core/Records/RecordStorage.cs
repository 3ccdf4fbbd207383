namespace Vantrel.Game.Core.Records;

/// <summary>A record in a JSON file. Unlike with the player's profile, an error of the disk while reading reaches the caller.</summary>
public class RecordStorage<T>(string key, Func<T>? create = null) : JsonFile<T>(key, create), IRecordStorage<T>
{
    protected override string? ReadText() => File.ReadAllText(StoragePath);
}
