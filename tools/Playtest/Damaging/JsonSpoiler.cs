using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Vantrel.Playtest.Damaging;

/// <summary>Puts nonsense into the members of a JSON file, one at a time. Of a list of like records only the first is tried.</summary>
internal static class JsonSpoiler
{
    /// <summary>A number above this is taken for a time, which is stored in 64 bits.</summary>
    private const double LargestCount = 1e9;

    /// <summary>Another type is left out: JSON does not store types.</summary>
    private static readonly Nonsense[] _kinds = [Nonsense.Absent, Nonsense.Negative, Nonsense.Huge];

    /// <summary>Nothing for a file that holds no JSON object.</summary>
    public static IEnumerable<SpoiledFile> Spoil(byte[] sound)
    {
        if (!JsonTree.ParseOrMissing(Encoding.UTF8.GetString(sound)).IsObject)
            yield break;
        var root = JsonNode.Parse(sound)!;
        foreach (var (path, owner, name) in Members(root, "").ToArray())
        {
            var value = owner[name];
            foreach (var nonsense in _kinds)
            {
                // Records read null as they read a member that is not there.
                owner[name] = nonsense == Nonsense.Absent ? null : Spoiled(value, nonsense);
                if (nonsense == Nonsense.Absent || owner[name] is not null)
                    yield return new(path, nonsense, Encoding.UTF8.GetBytes(root.ToJsonString()));
            }
            owner[name] = value;
        }
    }

    private static IEnumerable<(string Path, JsonObject Owner, string Name)> Members(JsonNode? node, string above) => node switch
    {
        JsonObject record => record.SelectMany(member =>
            Members(member.Value, $"{above}{member.Key}/").Prepend((above + member.Key, record, member.Key))),
        JsonArray list when list.All(IsPreference) => list.Select(entry => (above + entry!["key"], entry.AsObject(), "value")),
        JsonArray list => Members(list[0], above),
        _ => [],
    };

    private static bool IsPreference(JsonNode? node) => node is JsonObject entry && entry.ContainsKey("key") && entry.ContainsKey("value");

    /// <summary>Null for a value that has no such form.</summary>
    private static JsonNode? Spoiled(JsonNode? value, Nonsense nonsense) => value?.GetValueKind() switch
    {
        JsonValueKind.Number => Extreme(value.GetValue<double>(), nonsense),
        JsonValueKind.String => SpoiledText(value.GetValue<string>(), nonsense),
        JsonValueKind.Array when value.AsArray() is [JsonValue, ..] list =>
            new JsonArray([.. list.Select(item => Spoiled(item, nonsense))]),
        _ => null,
    };

    private static long Extreme(double sound, Nonsense nonsense) => sound > LargestCount
        ? nonsense == Nonsense.Huge ? long.MaxValue : long.MinValue
        : nonsense == Nonsense.Huge ? int.MaxValue : int.MinValue;

    private static string? SpoiledText(string text, Nonsense nonsense)
    {
        var isHuge = nonsense == Nonsense.Huge;
        if (double.TryParse(text, out var number))
            return $"{Extreme(number, nonsense)}";
        if (StoredTime.Write(StoredTime.Read(text)) == text)
            return StoredTime.Write(isHuge ? DateTime.MaxValue : DateTime.MinValue.AddSeconds(1));
        if (StoredTime.Write(StoredTime.ReadSpan(text)) == text)
            return (isHuge ? "" : "-") + StoredTime.Write(TimeSpan.MaxValue);
        return null;
    }
}
