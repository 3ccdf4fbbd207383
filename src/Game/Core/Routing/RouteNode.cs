namespace Vantrel.Game.Core.Routing;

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
        if (child == null)
            Children.Add(child = new RouteNode(parts[depth]));
        child.Insert(pattern, parts, depth + 1);
    }

    /// <summary>The first node, in order of insertion, at which a pattern matches the whole path.</summary>
    public RouteNode? Search(string[] parts, int depth = 0)
    {
        if (depth == parts.Length || TakesRest)
            return string.IsNullOrEmpty(Pattern) ? null : this;
        return MatchChildren(parts[depth]).Select(child => child.Search(parts, depth + 1)).FirstOrDefault(found => found != null);
    }

    private IEnumerable<RouteNode> MatchChildren(string part) => Children.Where(child => child.Part == part || child.IsWild);

    public override string ToString() => $"Part: {Part}, Children: {string.Join(",", Children)}";
}
