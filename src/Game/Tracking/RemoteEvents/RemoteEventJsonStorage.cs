namespace Vantrel.Game.Tracking.RemoteEvents;

/// <summary>
/// The file of one <see cref="BaseEvent"/>. If the file is missing, the event is empty and its reader uses a default of its own.
/// </summary>
public sealed class RemoteEventJsonStorage(string key) : JsonFile<BaseEvent>(key)
{
    protected override string Format(BaseEvent record) => Json.Write(record, indented: true);
}
