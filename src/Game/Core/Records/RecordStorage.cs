namespace Vantrel.Game.Core.Records;

/// <summary>A record in a JSON file.</summary>
public class RecordStorage<T>(string key, Func<T>? create = null) : JsonFile<T>(key, create), IRecordStorage<T>;
