using System.Text.Json;

namespace Vantrel.Engine.Storage;

/// <summary>JSON of unknown shape. Asking for what is not there gives a missing tree or null, never an exception.</summary>
public readonly struct JsonTree(JsonElement element)
{
    private static readonly JsonDocumentOptions _handWritten =
        new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    /// <exception cref="JsonException">The text is no JSON.</exception>
    public static JsonTree Parse(string text) => new(JsonElement.Parse(text, _handWritten));

    /// <summary>A text that is no JSON gives a missing tree.</summary>
    public static JsonTree ParseOrMissing(string? text)
    {
        try
        {
            return Parse(text ?? "");
        }
        catch (JsonException)
        {
            return default;
        }
    }

    public JsonValueKind Kind => element.ValueKind;
    public bool IsMissing => Kind is JsonValueKind.Undefined or JsonValueKind.Null;
    public bool IsObject => Kind == JsonValueKind.Object;
    public bool IsArray => Kind == JsonValueKind.Array;

    public JsonTree this[string key] => IsObject && element.TryGetProperty(key, out var member) ? new(member) : default;

    public bool Has(string key) => this[key].Kind != JsonValueKind.Undefined;

    public IEnumerable<JsonTree> Items => IsArray ? element.EnumerateArray().Select(item => new JsonTree(item)) : [];

    public IEnumerable<(string Key, JsonTree Value)> Members =>
        IsObject ? element.EnumerateObject().Select(member => (member.Name, new JsonTree(member.Value))) : [];

    /// <summary>A text as it stands; anything else as its own JSON.</summary>
    public string? Text => IsMissing ? null : Kind == JsonValueKind.String ? element.GetString() : element.GetRawText();

    public double? Real => double.TryParse(Text, out var number) ? number : null;
    public long? Whole => long.TryParse(Text, out var number) ? number : (long?)Real;
    public bool? Flag => bool.TryParse(Text, out var flag) ? flag : Real is { } number ? number != 0 : null;

    public override string ToString() => Kind == JsonValueKind.Undefined ? "" : element.GetRawText();
}
