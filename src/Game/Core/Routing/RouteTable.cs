using System.Collections.Specialized;

namespace Vantrel.Game.Core.Routing;

/// <summary>Finds the route of a location, binds its parameters and works out the address of its view.</summary>
public sealed class RouteTable
{
    private readonly Dictionary<string, RouteRecord> _routes = [];
    private readonly RouteNode _root = RouteNode.Root();

    public void Add(RouteRecord record)
    {
        _routes.Add(record.Path, record);
        _root.Insert(record.Path, ParsePattern(record.Path));
    }

    /// <summary>The pattern's node stays in the trie, so its paths now match nothing, rather than some other pattern.</summary>
    public void Remove(RouteRecord record) => _routes.Remove(record.Path);

    public bool Match(RouteLocation location, out RouteRecord record)
    {
        record = default;
        var parts = Split(location.Path);
        if (_root.Search(parts)?.Pattern is not { } pattern)
            return false;

        foreach (var (index, part) in ParsePattern(pattern).Index().Where(indexed => IsParameter(indexed.Item)))
            location.Params[part[1..]] = part[0] == ':' ? parts[index] : string.Join('/', parts[index..]);
        return _routes.TryGetValue(pattern, out record);
    }

    public static string ParseLoadAddress(NameValueCollection parameters, string address) =>
        string.Join('/', ParsePattern(address).Select(part => IsParameter(part) ? parameters[part[1..]] : part));

    private static bool IsParameter(string part) => part[0] == ':' || (part[0] == '*' && part.Length > 1);

    /// <summary>A pattern ends with its first "*" part, which takes the rest of the path.</summary>
    private static string[] ParsePattern(string pattern)
    {
        var parts = Split(pattern);
        var rest = Array.FindIndex(parts, part => part[0] == '*');
        return rest < 0 ? parts : parts[..(rest + 1)];
    }

    private static string[] Split(string path) => path.Split('/', StringSplitOptions.RemoveEmptyEntries);
}
