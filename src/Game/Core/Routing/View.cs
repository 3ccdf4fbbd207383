namespace Vantrel.Game.Core.Routing;

/// <summary>A screen that the router opens by path. It stands on the root of its template.</summary>
public class View : Component
{
    private bool _needChangeInteractable;
    private IRouter? _router;

    /// <summary>The view's input gate; by default the group on its own node.</summary>
    public Group? CanvasGroup { get => field ??= Node.Get<Group>(); set; }

    /// <summary>The router that opened the view; the scene's for a view that was opened without one.</summary>
    public IRouter Router { get => _router ?? Routing.Router.Current; set => _router = value; }

    /// <summary>Whether a router has opened the view.</summary>
    public bool HasRouter => _router != null;

    /// <summary>Set before the view is entered, but after its creation.</summary>
    public RouteLocation Route { get; set; } = RouteLocation.Root;

    public bool IsPaused { get; private set; }

    /// <summary>Fills the view with made-up data, for a look at it alone.</summary>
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
        (group.BlocksTaps, group.Interactable) = (false, false);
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
