namespace Vantrel.Game.Core.Records;

/// <summary>A record in a JSON file. A disk error while reading is thrown to the caller, whereas the base class only logs it.</summary>
public class RecordStorage<T>(string key, Func<T>? create = null) : JsonFile<T>(key, create), IRecordStorage<T>
{
    protected override string? ReadText() => File.ReadAllText(StoragePath);
}
