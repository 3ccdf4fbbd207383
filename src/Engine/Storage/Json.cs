namespace Vantrel.Engine.Storage;

/// <summary>
/// Records as JSON: their public fields and whatever is marked <see cref="StoredAttribute"/>, base class first, in order of
/// declaration. Null is never written. On reading, unknown members are ignored and missing ones keep their value.
/// </summary>
public static class Json
{
    public static string Write(object? record, bool indented = false) => JsonEncoder.Encode(record, JsonForm.Record, indented);

    /// <summary>Gives null for an empty text or "null", and throws for any other text that is no JSON object.</summary>
    public static T? Read<T>(string? text) => Read(text, typeof(T)) is T record ? record : default;

    public static object? Read(string? text, Type type) => JsonDecoder.Decode(text, type, JsonForm.Record);
}
