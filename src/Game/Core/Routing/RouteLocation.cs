using System.Collections.Specialized;
using System.Web;

namespace Vantrel.Game.Core.Routing;

/// <summary>
/// Where a navigation goes. All copies share one query and one set of parameters, so guards and views see each other's values.
/// </summary>
public readonly struct RouteLocation
{
    public RouteLocation(string path, NameValueCollection query)
    {
        ArgumentNullException.ThrowIfNull(path);
        Path = path;
        Query = query;
        FullPath = query.Count > 0 ? $"{path}?{query}" : path;
    }

    public RouteLocation(string path, object? objectParameter)
        : this(path, Router.CreateQuery()) => ObjectParameter = objectParameter;

    public RouteLocation(string fullPath)
    {
        ArgumentNullException.ThrowIfNull(fullPath);
        var pieces = fullPath.Split('?', 2);
        Path = pieces[0];
        Query = HttpUtility.ParseQueryString(pieces.Length > 1 ? pieces[1] : "");
        FullPath = fullPath;
    }

    /// <summary>Stands for "nowhere" before a router's first navigation.</summary>
    public static RouteLocation Root => new("/");

    public string FullPath { get; }

    public string Path { get; }

    public NameValueCollection Query { get; }

    /// <summary>The values of the pattern's ":name" parts, added to whatever the caller put in.</summary>
    public NameValueCollection Params { get; } = [];

    public object? ObjectParameter { get; init; }

    public static implicit operator RouteLocation(string fullPath) => new(fullPath);

    public static implicit operator RouteLocation((string Path, NameValueCollection Query) target) => new(target.Path, target.Query);

    public override string ToString() => FullPath ?? "";
}
