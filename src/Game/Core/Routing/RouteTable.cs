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

/// <summary>A node of the trie of path patterns.</summary>
public sealed class RouteNode(string part)
{
    /// <summary>The whole pattern of the route that ends here, if one does.</summary>
    public string? Pattern { get; private set; }

    public string Part { get; } = part;

    public List<RouteNode> Children { get; } = [];

    public bool IsWild => Part.StartsWith(':') || TakesRest;

    private bool TakesRest => Part.StartsWith('*');

    public static RouteNode Root() => new("/");

    public void Insert(string pattern, string[] parts, int depth = 0)
    {
        if (depth == parts.Length)
        {
            Pattern = pattern;
            return;
        }

        // Below the root, a new part shares the node of an existing ":name" parameter. At the root it must not, or "/Pause" would
        // end up on the first node of "/:From/SelectBoosters" and match every path of one part.
        var child = Children.Find(node => node.Part == parts[depth] || (depth == 0 ? node.TakesRest : node.IsWild));
        if (child is null)
            Children.Add(child = new RouteNode(parts[depth]));
        child.Insert(pattern, parts, depth + 1);
    }

    /// <summary>The first node, in order of insertion, at which a pattern matches the whole path.</summary>
    public RouteNode? Search(string[] parts, int depth = 0)
    {
        if (depth == parts.Length || TakesRest)
            return string.IsNullOrEmpty(Pattern) ? null : this;
        return MatchChildren(parts[depth]).Select(child => child.Search(parts, depth + 1)).FirstOrDefault(found => found is not null);
    }

    private IEnumerable<RouteNode> MatchChildren(string part) => Children.Where(child => child.Part == part || child.IsWild);

    public override string ToString() => $"Part: {Part}, Children: {string.Join(",", Children)}";
}
