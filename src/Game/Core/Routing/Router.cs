using System.Collections.Specialized;
using System.Web;

namespace Vantrel.Game.Core.Routing;

/// <summary>Holds the router of the active scene.</summary>
public static class Router
{
    private static readonly HostLocal<IRouter?> _current = new(() => null);

    public static IRouter Current
    {
        get => _current.Value ?? throw new InvalidOperationException("There is no router yet: the scene needs a connector.");
        set => _current.Value = value;
    }

    /// <summary>An empty query that prints as URL text.</summary>
    public static NameValueCollection CreateQuery() => HttpUtility.ParseQueryString("");

    /// <summary>A query with the text forms of the given values.</summary>
    public static NameValueCollection CreateQuery(params ReadOnlySpan<(string Key, object? Value)> values)
    {
        var query = CreateQuery();
        foreach (var (key, value) in values)
            query[key] = value?.ToString();
        return query;
    }
}

/// <summary>Opens and closes the views of one scene by path.</summary>
public interface IRouter
{
    /// <summary>Opens a view above the current one, which is paused.</summary>
    void Push(RouteLocation routeLocation);

    /// <summary>Swaps the current view for another.</summary>
    void Replace(RouteLocation routeLocation);

    /// <summary>Closes the current view and resumes the one below.</summary>
    void Back();

    void AddRoute(RouteRecord routeRecord);

    void RemoveRoute(RouteRecord routeRecord);
}
