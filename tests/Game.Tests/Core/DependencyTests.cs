/*
 * Tests the dependency container: lifetimes, scopes, the choice of constructor, cycles and the
 * scope components on nodes. Scopes are collections with a parent, and registrations made in the
 * parent serve them too. The types at the end form a chain, Outer needing Inner and Inner needing
 * Journal, and they note their disposal in the journal, which shows what was disposed and in which
 * order. The last test covers a simpler container that keeps one instance per type.
 */
using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Tests.Core;

public sealed class DependencyTests
{
    [Theory]
    [InlineData(Lifetime.Singleton, true, true)]
    [InlineData(Lifetime.Scoped, true, false)]
    [InlineData(Lifetime.Transient, false, false)]
    public void The_lifetime_decides_who_shares_an_instance(Lifetime lifetime, bool withinAScope, bool acrossScopes)
    {
        var root = new DependencyCollection();
        var (first, second) = (new DependencyCollection(root), new DependencyCollection(root));
        // Registered after both scopes were made, so a scope has to look in its parent at the time
        // of the request and not copy the registrations when it is created.
        root.AddDescriptor<Journal, Journal>(lifetime);

        var journal = first.GetRequiredDependency<Journal>();

        Assert.Equal(withinAScope, journal == first.GetRequiredDependency<Journal>());
        Assert.Equal(acrossScopes, journal == second.GetRequiredDependency<Journal>());
    }

    [Fact]
    public void A_scope_disposes_what_it_made_oldest_first_but_no_singleton()
    {
        var root = new DependencyCollection();
        root.AddSingleton<Journal>().AddScoped<Inner>().AddScoped<Outer>();
        var scope = new DependencyScopeFactory(root).CreateScope();
        // Asking for Outer makes Journal first, then Inner, then Outer.
        scope.DependencyProvider.GetRequiredDependency<Outer>();

        scope.Dispose();

        // The scope's objects are disposed in the order they were made, so Inner goes before the
        // Outer that holds it. The journal's own name would be listed if the scope had disposed
        // the singleton as well.
        Assert.Equal([nameof(Inner), nameof(Outer)], root.GetRequiredDependency<Journal>().Disposed);
    }

    [Fact]
    public void The_first_constructor_is_used_and_gets_null_for_what_is_not_registered()
    {
        using var host = Host.Headless();
        var root = new DependencyCollection();
        root.AddScoped<TwoWays>().AddScoped<Inner>();

        Assert.True(root.GetRequiredDependency<TwoWays>().CameEmptyHanded);
        // Asking directly for an unregistered type throws, and the exception carries the name of
        // the type as its parameter name.
        Assert.Equal(nameof(Journal), Assert.Throws<ArgumentNullException>(root.GetRequiredDependency<Journal>).ParamName);
        Assert.Empty(Log.Errors);

        // Inner's parameter is not nullable, so it is made with null all the same, but an error
        // names both types. The nullable parameter of TwoWays was filled without one.
        Assert.Null(root.GetRequiredDependency<Inner>().Journal);
        Assert.Matches("Inner.*Journal", Assert.Single(Log.Errors).Text);
    }

    [Fact]
    public void A_cycle_is_reported_with_its_types()
    {
        var root = new DependencyCollection();
        root.AddScoped<Hen>().AddScoped<Egg>();

        // The chain in the message ends with the type that closes the circle.
        Assert.Contains("Hen -> Egg -> Hen", Assert.Throws<InvalidOperationException>(root.GetRequiredDependency<Hen>).Message);
    }

    [Fact]
    public void A_scope_component_starts_afresh_after_being_disabled_unless_it_borrows_a_provider()
    {
        using var host = Host.Headless();
        // Registered with the shared manager and not with the scope, whose provider still finds
        // it.
        DependencyManager.Instance.AddScoped<Journal>();
        var scope = new Node("Home").Add(new DependencyScope());
        var borrower = new Node("Celebration").Add(new ShareDependencyScope());
        borrower.Share(scope.GetDependencyProvider());
        var before = borrower.GetDependencyProvider().GetRequiredDependency<Journal>();
        Assert.Same(before, scope.GetDependencyProvider().GetRequiredDependency<Journal>());

        // Disabling ends the scope: its journal is disposed, and its provider can't be had until
        // it is enabled again, now with new instances. The old journal can still be read, so the
        // test sees that it was disposed once.
        scope.Enabled = false;
        Assert.Throws<InvalidOperationException>(scope.GetDependencyProvider);
        scope.Enabled = true;

        Assert.Equal([nameof(Journal)], before.Disposed);
        Assert.NotSame(before, scope.GetDependencyProvider().GetRequiredDependency<Journal>());
    }

    [Fact]
    public void A_scriptable_container_keeps_the_latest_instance_of_a_type()
    {
        var container = new ScriptableContainer();
        Assert.Null(container.Resolve<string>());

        container.Register("first");
        container.Register("second");

        Assert.Equal("second", container.Resolve<string>());
    }

    /// <summary>
    /// A class and not a record, so that == compares identity. Two empty records could count as
    /// equal and hide a second instance.
    /// </summary>
    private sealed class Journal : IDisposable
    {
        public List<string> Disposed { get; } = [];

        public void Dispose() => Disposed.Add(nameof(Journal));
    }

    private sealed record Inner(Journal Journal) : IDisposable
    {
        public void Dispose() => Journal.Disposed.Add(nameof(Inner));
    }

    private sealed record Outer(Inner Inner) : IDisposable
    {
        public void Dispose() => Inner.Journal.Disposed.Add(nameof(Outer));
    }

    private sealed class TwoWays
    {
        /// <summary>
        /// CameEmptyHanded becomes true only here, so it also tells that this constructor was
        /// chosen over the one without parameters.
        /// </summary>
        public TwoWays(Journal? journal) => CameEmptyHanded = journal is null;

        public TwoWays() { }

        public bool CameEmptyHanded { get; }
    }

    private sealed record Hen(Egg Egg);

    private sealed record Egg(Hen Hen);
}
