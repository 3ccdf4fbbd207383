namespace Vantrel.Game.Model.Storage;

/// <summary>One of the game's saved records. A change that nobody commits is never written, not even on pause or quit.</summary>
public sealed class JsonStorage<T>(string key, Func<T>? create = null) : JsonFile<T>(key, create), IStorage<T>;
