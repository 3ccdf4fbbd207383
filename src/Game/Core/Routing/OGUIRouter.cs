/*
 * Keeps a stack of open views and moves between them. Push and Replace pass the interceptors, then
 * Go checks the route and its enter guard, makes the view, pauses what it covers, runs the
 * middleware and adds the entry; only after that is the view entered. Back skips interceptors and
 * middleware and asks just the leave guard. Leaving is asynchronous, so an entry is taken off the
 * history first and its view is released later.
 */
using Vantrel.Game.Core.Aspects;

namespace Vantrel.Game.Core.Routing;

/// <summary>
/// The router of one scene. Every history entry owns an instance of its view: it is made under the canvas when the
/// entry is added, paused while another lies above it, and released when the entry is taken off.
/// </summary>
public sealed class OGUIRouter : IRouter, IAppBuilder<Context>
{
    private const string ReportedName = "Vantrel.Runtime.Core.Router.IRouter.";

    private readonly RouteTable _routes = new();
    private readonly List<Entry> _history = [];
    private readonly List<IMiddleware<Context>> _middlewares = [];
    /// <summary>
    /// True while a view is being instantiated. A Back in that time is only noted in
    /// _backAfterCreation, because the new view has no history entry to take off yet.
    /// </summary>
    private bool _isCreatingView;
    private bool _backAfterCreation;

    public OGUIRouter(Canvas canvas, IEnumerable<RouteRecord> routes)
    {
        Canvas = canvas;
        foreach (var route in routes)
            AddRoute(route);
    }

    public event RouteInterceptor? InterceptorEvent;

    public Canvas Canvas { get; }

    /// <summary>The open locations; the last is the current one.</summary>
    public IReadOnlyList<RouteLocation> History => _history.ConvertAll(entry => entry.Location);

    public View? CurrentView => Top?.View;

    private Entry? Top => _history.LastOrDefault();

    public void AddRoute(RouteRecord routeRecord) => _routes.Add(routeRecord);

    public void RemoveRoute(RouteRecord routeRecord) => _routes.Remove(routeRecord);

    public bool HasRoute(RouteLocation location) => _routes.Match(location, out _);

    public IAppBuilder<Context> Use(IMiddleware<Context> middleware)
    {
        if (!_middlewares.Contains(middleware))
            _middlewares.Add(middleware);
        return this;
    }

    [Log]
    public void Push(RouteLocation routeLocation) => Aspect.Run(this, routeLocation, PushOnTop, reportedAs: ReportedName + nameof(Push));

    /// <summary>
    /// With an empty history the navigation starts from the root location. When it is refused, Go
    /// returns null, which Enter ignores.
    /// </summary>
    private void PushOnTop(RouteLocation target) =>
        Intercept(Top?.Location ?? RouteLocation.Root, target, (from, to) => Enter(Go(to, from)));

    [Log]
    public void Replace(RouteLocation routeLocation) =>
        Aspect.Run(this, routeLocation, ReplaceTop, reportedAs: ReportedName + nameof(Replace));

    private void ReplaceTop(RouteLocation target)
    {
        // With nothing to replace, this acts as a push. The leave guard runs before the removal;
        // if the entry is already gone by then, Remove returns false and the replacement stops.
        if (Top is not { } replaced)
            PushOnTop(target);
        else if (LeaveGuardHandle(target, replaced.Location) && _history.Remove(replaced))
            Intercept(replaced.Location, target, (from, to) => RouteReplaceProcess(replaced.View, from, to).Detach());
    }

    private async Task RouteReplaceProcess(View oldView, RouteLocation from, RouteLocation to)
    {
        // The old view has left the history. An error must close it as a refusal does, or it would stay on the screen for good.
        Entry? entry = null;
        Log.Guard(() => entry = Go(to, from, oldView));
        if (entry is null)
        {
            LeaveAndResume(oldView);
        }
        else if (entry.View is IRouteEnterWatcher watcher)
        {
            await watcher.OnRouteEnterAsyncWithResult();
            await ReleaseAsync(oldView);
        }
        else
        {
            // Here the old view leaves first. The new entry may be closed during the wait, which
            // Enter checks for.
            await oldView.OnRouteLeaveAsync();
            Enter(entry);
            Assets.Release(oldView.Node);
        }
    }

    public void Back()
    {
        // Closing needs a view below to return to, so the last remaining entry stays open.
        if (_isCreatingView)
            _backAfterCreation = true;
        else if (_history is not [.., var previous, var last])
            Logger.LogWarning("Back Invalid : There is no history of the previous view");
        else if (LeaveGuardHandle(previous.Location, last.Location) && _history.Remove(last))
            LeaveAndResume(last.View);
    }

    private void LeaveAndResume(View leaving)
    {
        // The caller has already taken the leaving view off the history, so this is the view under
        // it.
        var below = CurrentView;
        ReleaseAsync(leaving).Detach();

        // The leaving view may have opened another one, which keeps the view below covered.
        if (below.Alive() && below == CurrentView && below.IsPaused)
            below.OnRouteResume();
    }

    private static async Task ReleaseAsync(View view)
    {
        await view.OnRouteLeaveAsync();
        Assets.Release(view.Node);
    }

    /// <summary>
    /// A location without a matching route or a leave guard can be left freely.
    /// </summary>
    private bool LeaveGuardHandle(RouteLocation to, RouteLocation from) =>
        !_routes.Match(from, out var record) || record.BeforeLeave is null || record.BeforeLeave(to, from).Next;

    private void Intercept(RouteLocation from, RouteLocation to, RouterProcessor processor)
    {
        // The first interceptor to return true ends the loop and owns the navigation; with none,
        // the processor runs at once.
        foreach (var interceptor in Delegate.EnumerateInvocationList(InterceptorEvent))
        {
            if (interceptor(from, to, processor))
                return;
        }

        processor(from, to);
    }

    /// <summary>Adds the entry for a location, with its view made but not yet entered; null when the navigation is refused.</summary>
    private Entry? Go(RouteLocation to, RouteLocation from, View? replaced = null)
    {
        if (!_routes.Match(to, out var toRecord))
        {
            Logger.LogError($"Routes Refused : {to}");
            return null;
        }

        if (!Canvas.Alive() || toRecord.BeforeEnter?.Invoke(to, from).Next == false)
            return null;

        // The view is made before the pauses, so a failed creation pauses nothing and adds no
        // entry.
        var entry = CreateEntry(to, RouteTable.ParseLoadAddress(to.Params, toRecord.LoadAddress));
        // In a replacement the old view is no longer in the history, so CurrentView does not cover
        // it.
        Pause(replaced);
        Pause(CurrentView);
        _routes.Match(from, out var fromRecord);
        MiddleWareHandle(new Context(to, from, toRecord, fromRecord, entry.View));
        _history.Add(entry);
        return entry;
    }

    private Entry CreateEntry(RouteLocation location, string address)
    {
        _isCreatingView = true;
        _backAfterCreation = false;
        try
        {
            var view = Assets.Instantiate(address, Canvas.Node).Get<View>()
                ?? throw new InvalidOperationException(
                    $"The route {location.Path} needs a template at \"{address}\" with a view on its root.");
            view.Node.SetActive(false);
            view.Router = this;
            view.Route = location;
            return new Entry(location, view, _backAfterCreation);
        }
        finally
        {
            _isCreatingView = false;
        }
    }

    private static void Pause(View? view)
    {
        if (view.Alive() && !view.IsPaused)
            view.OnRoutePause();
    }

    private void MiddleWareHandle(Context context)
    {
        // One throw also skips the remaining middleware for this navigation.
        try
        {
            foreach (var middleware in _middlewares)
                middleware.Execute(context);
        }
        catch (Exception)
        {
            // Middleware only measures; its failure must not keep a screen from opening.
        }
    }

    private void Enter(Entry? entry)
    {
        // Null means a refused navigation. The entry may also have been closed, or its view
        // destroyed, since it was added.
        if (entry is null || !_history.Contains(entry) || !entry.View.Alive())
            return;
        entry.View.OnRouteEnterAsync().Detach();
        // A Back requested during creation is carried out now, unless another view has come on
        // top.
        if (entry.GoesBackAtOnce && entry == Top)
            Back();
    }

    private sealed record Entry(RouteLocation Location, View View, bool GoesBackAtOnce);
}
