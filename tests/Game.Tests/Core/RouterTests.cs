/*
 * Drives an OGUIRouter through a headless host and checks which view is alive, which one takes
 * taps and what the history holds. The constructor registers templates and routes, makes the
 * router current and opens /Home; tests then go through Open, GoBack and Tap. Navigation is
 * animated, so Open and GoBack step the host until it has come to rest, while tests about an
 * unfinished transition call the router and the host themselves. Guards and the mapped handler
 * write to _events, which keeps the order of their calls.
 */
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Launch;
using Vantrel.Game.Launch.Tasks;
using Vantrel.Game.Model;

namespace Vantrel.Game.Tests.Core;

/// <summary>A home screen and dialogs of one button each, all in the middle of the view and tapped through the pointer.</summary>
public sealed class RouterTests : IDisposable
{
    /// <summary>
    /// Seconds to step after a navigation, enough for one entrance or one exit. A replace runs both
    /// in turn and needs longer.
    /// </summary>
    private const float Settled = 0.6f;

    private readonly Host _host = Host.Headless();
    private readonly List<string> _events = [];
    private readonly OGUIRouter _router;
    private bool _mayLeaveGuarded = true;

    public RouterTests()
    {
        RegisterView<Dialog>("Views/Home");
        RegisterView<Dialog>("Views/Dialog");
        RegisterView<Dialog>("Views/Guarded");
        RegisterView<ShyDialog>("Views/Shy");
        RegisterView<DialogWithSequel>("Views/Prequel");
        RegisterView<SlidingPage>("Views/Page");
        // ShyDialog and DialogWithSequel navigate through the static Router, so Router.Current has
        // to be this instance.
        Router.Current = _router = new OGUIRouter(new Node("Canvas").Add(new Canvas()),
        [
            new("/Home", beforeEnter: (_, _) => Note("home guard")), "/Dialog", "/Shy", "/Prequel", "/Page", "/Unbuilt",
            new("/Locked", beforeEnter: (_, _) => false),
            new("/Guarded", beforeLeave: (to, _) => Note($"leave for {to}") && _mayLeaveGuarded),
        ]);
        _host.Start();
        Open("/Home");
        _events.Clear();
    }

    private IEnumerable<string> History => _router.History.Select(location => location.Path);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_dialog_covers_the_screen_below_until_it_is_closed_even_while_time_stands()
    {
        Clock.TimeScale = 0;
        _router.Push("/Dialog");
        var dialog = _router.CurrentView!;
        _host.Step(0.2);
        // The dialog is still coming in at 0.2 seconds, and neither it nor the screen below
        // answers.
        Assert.Null(Tap());

        _host.Step(Settled);
        Assert.Same(dialog, Tap());

        GoBack();
        Assert.False(dialog.Alive());
        Assert.Equal("Home", Tap()?.Node.Name);
        // Coming back to Home does not ask its enter guard again.
        Assert.Empty(_events);
        Assert.NotSame(dialog, Open("/Dialog"));
    }

    [Fact]
    public void A_panel_entered_again_during_its_exit_stays_open()
    {
        var dialog = (PanelView)Open("/Dialog");
        // Detach lets the exit run without being awaited, so the entrance 0.1 seconds later
        // overlaps it. The exit must not finish afterwards and hide the panel.
        dialog.OnRouteLeaveAsync().Detach();
        _host.Step(0.1);

        dialog.OnRouteEnterAsync().Detach();
        _host.Step(Settled);

        Assert.Equal((1, 1), (dialog.Panel.LocalScale.X, dialog.CanvasGroup!.Alpha));
        Assert.Same(dialog, Tap());
    }

    [Theory]
    [InlineData("/Locked")]
    [InlineData("/Nowhere")]
    [InlineData("/Unbuilt")]
    public void A_refused_replace_closes_the_dialog_and_gives_the_taps_back_to_the_screen_below(string path)
    {
        var dialog = Open("/Dialog");

        // Unlike Push, this call must not throw for /Unbuilt. The old dialog goes even though its
        // successor never opens.
        _router.Replace(path);
        _host.Step(Settled);

        Assert.False(dialog.Alive());
        Assert.Equal(["/Home"], History);
        Assert.Equal("Home", Tap()?.Node.Name);
    }

    [Theory]
    [InlineData("/Locked")]
    [InlineData("/Nowhere")]
    [InlineData("/Shy")]
    public void A_push_that_comes_to_nothing_leaves_the_screen_taking_taps(string path)
    {
        Open(path);

        Assert.Equal(["/Home"], History);
        Assert.Equal("Home", Tap()?.Node.Name);
        // The /Shy view is created before it calls Back, so the view must be gone as well as its
        // history entry.
        Assert.Single(Scenes.All<View>());
    }

    [Fact]
    public void A_route_without_its_template_is_reported_and_pauses_nothing()
    {
        Assert.Contains("Views/Unbuilt", Assert.ThrowsAny<Exception>(() => _router.Push("/Unbuilt")).Message);
        Assert.Equal("Home", Tap()?.Node.Name);
    }

    [Fact]
    public void One_path_pushed_twice_gets_two_views_that_close_one_by_one()
    {
        var (lower, upper) = (Open("/Dialog"), Open("/Dialog"));
        Assert.Same(upper, Tap());

        GoBack();
        Assert.Same(lower, Tap());

        GoBack();
        GoBack();
        Assert.Equal("Home", Tap()?.Node.Name);
    }

    [Fact]
    public void A_dialog_that_opens_another_as_it_leaves_keeps_the_screen_below_paused()
    {
        var home = _router.CurrentView!;
        Open("/Prequel");

        GoBack();
        Assert.Equal(["/Home", "/Dialog"], History);
        // Prequel's exit must not resume Home, because /Dialog already covers it.
        Assert.True(home.IsPaused);

        GoBack();
        Assert.Same(home, Tap());
    }

    [Fact]
    public void A_replacing_view_enters_only_after_the_old_one_has_left()
    {
        var old = Open("/Dialog");

        _router.Replace("/Dialog");
        _host.Step(0.1);
        // CurrentView is already the new view, though its node stays inactive until the old one's
        // exit ends.
        Assert.Equal((true, false), (old.Node.ActiveSelf, _router.CurrentView!.Node.ActiveSelf));

        _host.Step(1);
        Assert.False(old.Alive());
        Assert.Equal(["/Home", "/Dialog"], History);
        Assert.Same(_router.CurrentView, Tap());
    }

    [Fact]
    public void Going_back_during_a_replace_opens_nothing()
    {
        Open("/Dialog");

        // No step follows before Back, which therefore arrives while the dialog is still leaving
        // and calls off the entrance of /Guarded.
        _router.Replace("/Guarded");
        GoBack();

        Assert.Equal("Home", Assert.Single(Scenes.All<View>()).Node.Name);
        Assert.Equal("Home", Tap()?.Node.Name);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void A_watching_page_is_fully_in_before_the_old_view_leaves()
    {
        var old = Open("/Dialog");

        _router.Replace("/Page");
        // At 0.9 of the page's 1 second the old dialog is still fully visible: for an
        // IRouteEnterWatcher the usual order, exit before entrance, is reversed.
        _host.Step(SlidingPage.Seconds - 0.1);
        Assert.Equal(1, old.CanvasGroup!.Alpha);

        _host.Step(Settled);
        Assert.False(old.Alive());
    }

    [Fact]
    public void The_leave_guard_is_asked_by_back_and_replace_but_not_by_a_push_on_top()
    {
        _mayLeaveGuarded = false;
        Open("/Guarded");
        Open("/Dialog");
        // This Back closes /Dialog without asking the guard; the next two requests meet /Guarded
        // and are both refused, as the two notes show.
        GoBack();

        GoBack();
        _router.Replace("/Dialog");

        Assert.Equal(["leave for /Home", "leave for /Dialog"], _events);
        Assert.Equal("Guarded", Tap()?.Node.Name);
    }

    [Fact]
    public void An_interceptor_can_put_a_navigation_off()
    {
        Action? goOn = null;
        // The assigned action is never null, so the interceptor returns true, which holds the
        // navigation until the stored call to the processor carries it on.
        _router.InterceptorEvent += (from, to, processor) => (goOn = () => processor(from, to)) is not null;

        _router.Push("/Dialog");
        Assert.Equal(["/Home"], History);

        goOn!();
        Assert.Equal(["/Home", "/Dialog"], History);
    }

    [Fact]
    public void Mapped_handlers_run_for_their_pattern_and_a_failing_one_does_not_stop_the_view()
    {
        var services = new ServiceCollection();
        services.AddService(_events);
        var mapping = new RouteHandlerMapping(new HandlerFactory(new ObjectFactory(services)));
        mapping.AddMapping<FailingHandler>("/Dialog");
        // The mapping is used twice, yet its handler runs once. The handler takes _events from the
        // services and notes "handled" before it throws.
        _router.Use(mapping).Use(mapping);

        Open("/Guarded");
        var dialog = Open("/Dialog");

        Assert.Equal(["handled"], _events);
        Assert.Same(dialog, Tap());
    }

    [Fact]
    public async Task The_page_stage_follows_routes_that_have_one()
    {
        Support.Init();
        var provider = new ScriptableServiceProvider();
        var configuring = new ConfigureServicesTask { ServiceProvider = provider }.Execute(new LoadingProgress(_ => { }));
        _host.StepUntil(() => configuring.IsCompleted);
        // StepUntil only waits for completion; awaiting the finished task rethrows a failure of
        // the configuration.
        await configuring;
        _router.UseFrameTimeAnnotation(new ObjectFactory(provider));

        // Home is pushed again because the constructor opened it before the annotation was in use.
        // /Dialog has no stage of its own and leaves Main standing.
        Open("/Home");
        Open("/Dialog");

        Assert.Equal((int)PageStage.Main, ((IdlePerformanceTuner)Devices.Find<IPerformanceTuner>()!).PageStage);
    }

    private bool Note(string text)
    {
        _events.Add(text);
        return true;
    }

    private View Open(string path)
    {
        _router.Push(path);
        _host.Step(Settled);
        return _router.CurrentView!;
    }

    private void GoBack()
    {
        _router.Back();
        _host.Step(Settled);
    }

    /// <summary>The view whose button answers a tap in the middle.</summary>
    private View? Tap()
    {
        View? answered = null;
        // Listens on all buttons at once, since they overlap in the middle, and keeps the view of
        // the one that the pointer reaches. The listeners are removed after one frame, so a later
        // click cannot change the result; null means that no button answered.
        var listeners = Scenes.All<Button>()
            .ConvertAll(button => button.Clicked.AddListener(() => answered = button.Node.GetAbove<View>()));
        InputQueue.Current.Tap(Screen.Size / 2);
        _host.Step();
        listeners.ForEach(listener => listener.Dispose());
        return answered;
    }

    private static void RegisterView<T>(string address) where T : PanelView, new() => Assets.RegisterTemplate(address, root =>
    {
        root.Rect().Stretch();
        root.Add(new Group());
        root.Add(new Blocker());
        var panel = new Node("Panel", root);
        panel.Rect().Size = new Vector2(400);
        panel.Add(new Button());
        root.Add(new T { Panel = panel });
    });

    private sealed class Dialog : PanelView;

    private sealed class ShyDialog : PanelView
    {
        protected override void OnCreate() => Router.Back();
    }

    private sealed class DialogWithSequel : PanelView
    {
        public override Task OnRouteLeaveAsync()
        {
            // Pushes before the base exit begins, so the next dialog is already in the history
            // while this one is leaving.
            Router.Push("/Dialog");
            return base.OnRouteLeaveAsync();
        }
    }

    private sealed class SlidingPage : PanelView, IRouteEnterWatcher
    {
        public const float Seconds = 1;

        public Task OnRouteEnterAsyncWithResult() => Wait.Seconds(Seconds);
    }

    private sealed class FailingHandler(List<string> events) : IRouteHandler
    {
        public void Execute()
        {
            events.Add("handled");
            throw new InvalidOperationException();
        }
    }
}
