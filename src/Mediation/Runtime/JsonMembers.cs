using System.Text.Json;

namespace Vantrel.Mediation.Runtime;

/// <summary>
/// The members of a report from the plug-in, read leniently: a number may come as a text, and a broken report has no members.
/// </summary>
public sealed class JsonMembers
{
    private readonly Dictionary<string, JsonElement>? _members;

    public JsonMembers(string? json)
    {
        try
        {
            _members = MediationJson.Read<Dictionary<string, JsonElement>>(json);
        }
        catch (JsonException)
        {
            _members = null;
        }
    }

    public bool IsObject => _members is not null;

    public string? Text(string key) =>
        _members?.GetValueOrDefault(key) is { ValueKind: not (JsonValueKind.Undefined or JsonValueKind.Null) } member
            ? member.ToString()
            : null;

    public T Number<T>(string key) where T : struct, INumber<T> => T.TryParse(Text(key), null, out var number) ? number : T.Zero;
}
