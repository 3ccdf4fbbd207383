namespace Vantrel.Game.Model.Storage;

/// <summary>One of the game's saved records. It is written only when a caller commits, never on pause or quit.</summary>
public sealed class JsonStorage<T>(string key, Func<T>? create = null) : JsonFile<T>(key, create), IStorage<T>;
