namespace Vantrel.Engine.Storage;

/// <summary>
/// JSON written by others, such as remote values. Unlike <see cref="Json"/> it also takes lists at the top level, maps and
/// public auto-properties, and matches names whatever their case.
/// </summary>
public static class JsonMap
{
    /// <summary>Gives null for an empty text or "null", and throws for a text that does not fit the type.</summary>
    public static T? Read<T>(string? text) => JsonDecoder.Decode(text, typeof(T), JsonForm.Map) is T value ? value : default;

    public static string Write(object? value, bool indented = false) => JsonEncoder.Encode(value, JsonForm.Map, indented);
}
