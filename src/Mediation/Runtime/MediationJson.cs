using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Vantrel.Mediation.Runtime;

/// <summary>Reads and writes the texts that the mediation exchanges with its server and its plug-in.</summary>
public static class MediationJson
{
    private static readonly JsonSerializerOptions _options = new()
    {
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { TakeNullAsMissing } },
    };

    /// <summary>An empty text gives no record; a broken one throws a <see cref="JsonException"/>.</summary>
    public static T? Read<T>(string? text) where T : class =>
        string.IsNullOrWhiteSpace(text) ? null : JsonSerializer.Deserialize<T>(text, _options);

    public static string Write(object record) => JsonSerializer.Serialize(record, _options);

    /// <summary>Turns a list from JSON, which may be null or hold nulls, into a list without nulls.</summary>
    public static IReadOnlyList<T> WithoutGaps<T>(this IReadOnlyList<T>? list) where T : class => [.. list?.OfType<T>() ?? []];

    /// <summary>
    /// Makes a null count as a missing member where a number or a flag belongs. The reader would otherwise refuse the whole text.
    /// </summary>
    private static void TakeNullAsMissing(JsonTypeInfo record)
    {
        for (var i = 0; i < record.Properties.Count; i++)
        {
            var member = record.Properties[i];
            if (member is not { PropertyType.IsValueType: true, IsSetNullable: false, AssociatedParameter: null, Set: { } set })
                continue;
            var optional = record.CreateJsonPropertyInfo(typeof(Nullable<>).MakeGenericType(member.PropertyType), member.Name);
            optional.Get = member.Get;
            optional.Set = (owner, value) =>
            {
                if (value is not null)
                    set(owner, value);
            };
            record.Properties[i] = optional;
        }
    }
}
