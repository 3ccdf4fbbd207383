/*
 * Checks how values reach listeners that arrive late, first on a bare LazySubject and then through
 * a whole dependency scope. In the second test Provider fills a Provision, Loader takes the prefab
 * name, anchor and provider from it and builds the view, and CounterView notes the counts that
 * Counter sends. Loader and Counter are resolved from the same scope that the loaded instance
 * shares, which is how the view comes to hear the counter the test drives.
 */
using R3;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Tests.Home;

public sealed class FlowTests : IDisposable
{
    private readonly Host _host = Host.Headless();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(false, "first 2,first 3,second 3")]
    [InlineData(true, "")]
    public void A_lazy_subject_keeps_its_last_value_for_the_first_listener_unless_it_has_ended(bool ends, string expected)
    {
        using var subject = new LazySubject<int>();
        List<string> heard = [];
        // Nobody listens yet, so 2 replaces 1 and the first listener starts with 2. That uses up
        // the kept value: the second listener hears nothing until 3 arrives. After completion the
        // kept value is gone as well, hence the empty expectation.
        subject.OnNext(1);
        subject.OnNext(2);
        if (ends)
            subject.OnCompleted();

        subject.Subscribe(value => heard.Add($"first {value}"));
        subject.Subscribe(value => heard.Add($"second {value}"));
        subject.OnNext(3);

        Assert.Equal(expected, string.Join(',', heard));
    }

    [Fact]
    public void A_loaded_template_shows_its_steps_presentation_while_it_is_enabled()
    {
        DependencyManager.Instance.AddScoped<Provision>().AddScoped<Loader>().AddScoped<Counter>();
        // The template carries a ShareDependencyScope instead of a scope of its own; Loader later
        // hands it the scene's provider.
        Assets.RegisterTemplate("Step", root => root.Add(new ShareDependencyScope()).Node.Add(new CounterView()));
        var scope = new Node("Scene").Add(new DependencyScope());
        scope.Node.Add(new Provider());
        var loader = Resolve<Loader>();
        var counter = Resolve<Counter>();
        // Both counts come before there is a view, so the view can catch up with the latest, 2,
        // but not with 1.
        counter.Show(1);
        counter.Show(2);

        // The second load must not build a second view; Assert.Single below fails if it does.
        loader.Load();
        loader.Load();
        var view = Assert.Single(scope.Node.AllBelow<CounterView>());
        counter.Show(3);
        // While the view is disabled 4 and 5 pass it by. Enabling it again delivers the current
        // state once, which is 5, so the list reads 2, 3, 5.
        view.Enabled = false;
        counter.Show(4);
        counter.Show(5);
        view.Enabled = true;

        Assert.Equal([2, 3, 5], view.Shown);
        scope.Enabled = false;
        scope.Node.Destroy();
        Assert.Empty(Log.Errors);

        T Resolve<T>() => scope.GetDependencyProvider().GetRequiredDependency<T>();
    }

    private sealed class Provision : ProvisionBase;

    private sealed class Provider : OrrinProvider<Provision>
    {
        protected override void OnProvide(Provision provision)
        {
            provision.PrefabReference = "Step";
            provision.LoadAnchor = Node;
            provision.Provider = DependencyProvider;
        }

        /// <summary>
        /// Lets go of the scene node, so that the provision does not hold on to an anchor that is
        /// about to be destroyed.
        /// </summary>
        protected override void OnUnset(Provision provision) => provision.LoadAnchor = null;
    }

    private sealed class Loader(Provision provision) : AddressableAssetsLoader<Provision>(provision)
    {
        private Provision _read = null!;

        protected override void ReadProvision(Provision provision) => _read = provision;

        /// <summary>
        /// Depends on ReadProvision having stored the provision first. The instance is given its
        /// provider before it is made active, so that its views can find their presentation when
        /// they wake.
        /// </summary>
        protected override void OnLoad()
        {
            var instance = Instantiate(LoadPrefab(_read.PrefabReference!), _read.LoadAnchor);
            ShareDependencyScope(instance, _read.Provider!);
            Active(instance);
        }
    }

    private sealed class Counter : ObservablePresentation<Counter>
    {
        public int Count { get; private set; }

        /// <summary>
        /// Observers receive this very object and not a copy, so a view has to read Count during
        /// the notification, as CounterView does.
        /// </summary>
        protected override Counter Presentation => this;

        public void Show(int count)
        {
            Count = count;
            Update();
        }
    }

    private sealed class CounterView : ObserverView<Counter>
    {
        public List<int> Shown { get; } = [];

        protected override void OnPresentationNext(Counter presentation) => Shown.Add(presentation.Count);
    }
}
