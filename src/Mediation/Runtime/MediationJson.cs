using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vantrel.Mediation.Runtime;

/// <summary>Reads and writes the texts that the mediation exchanges with its server and its plug-in.</summary>
public static class MediationJson
{
    private static readonly JsonSerializerOptions _options = new()
    {
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <summary>An empty text gives no record; a broken one throws a <see cref="JsonException"/>.</summary>
    public static T? Read<T>(string? text) where T : class => string.IsNullOrWhiteSpace(text) ? null : JsonSerializer.Deserialize<T>(text, _options);

    public static string Write(object record) => JsonSerializer.Serialize(record, _options);

    /// <summary>A list as it was read, which may be null or hold nulls, made safe to walk.</summary>
    public static IReadOnlyList<T> WithoutGaps<T>(this IReadOnlyList<T>? list) where T : class => [.. list?.OfType<T>() ?? []];
}
