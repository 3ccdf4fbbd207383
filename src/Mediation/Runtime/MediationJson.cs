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
    public static T? Read<T>(string? text) where T : class => string.IsNullOrWhiteSpace(text) ? null : JsonSerializer.Deserialize<T>(text, _options);

    public static string Write(object record) => JsonSerializer.Serialize(record, _options);

    /// <summary>A list as it was read, which may be null or hold nulls, made safe to walk.</summary>
    public static IReadOnlyList<T> WithoutGaps<T>(this IReadOnlyList<T>? list) where T : class => [.. list?.OfType<T>() ?? []];

    /// <summary>Left to itself, the reader refuses a whole text for one null where a number or a flag belongs.</summary>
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
