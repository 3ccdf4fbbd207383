namespace Vantrel.Game.Core.Routing;

/// <summary>A screen that the router opens by path. It stands on the root of its template.</summary>
public class View : Component
{
    private bool _needChangeInteractable;
    private IRouter? _router;

    /// <summary>The group that turns the view's input on and off; by default the one on its own node.</summary>
    public Group? CanvasGroup { get => field ??= Node.Get<Group>(); set; }

    /// <summary>The router that opened the view, or the scene's router if the view was opened without one.</summary>
    public IRouter Router { get => _router ?? Routing.Router.Current; set => _router = value; }

    /// <summary>Whether a router has opened the view.</summary>
    public bool HasRouter => _router is not null;

    /// <summary>Set before the view is entered, but after its creation.</summary>
    public RouteLocation Route { get; set; } = RouteLocation.Root;

    public bool IsPaused { get; private set; }

    /// <summary>Fills the view with made-up data, so that it can be previewed on its own.</summary>
    public void Mock() => OnMock();

    protected virtual void OnMock() { }

    public virtual Task OnRouteEnterAsync()
    {
        Node.SetActive(true);
        return Wait.NextFrame();
    }

    public virtual Task OnRouteLeaveAsync()
    {
        Node.SetActive(false);
        return Wait.NextFrame();
    }

    public virtual void OnRoutePause()
    {
        IsPaused = true;
        if (CanvasGroup is not { } group)
            return;
        _needChangeInteractable = group.Interactable;
        group.BlocksTaps = false;
        group.Interactable = false;
    }

    public virtual void OnRouteResume()
    {
        Log.Info($"OnRouteResume {Node.Name}");
        IsPaused = false;
        if (CanvasGroup is not { } group)
            return;
        group.BlocksTaps = true;
        group.Interactable |= _needChangeInteractable;
    }
}

/// <summary>A view that, when it replaces another, comes in completely before the old one leaves.</summary>
public interface IRouteEnterWatcher
{
    Task OnRouteEnterAsyncWithResult();
}
