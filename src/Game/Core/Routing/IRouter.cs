namespace Vantrel.Game.Core.Routing;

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
