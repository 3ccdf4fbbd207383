namespace Vantrel.Game.Core.Routing;

/// <summary>Decides whether a navigation may go on. It may write into the target's query.</summary>
public delegate Navigation NavigationGuard(RouteLocation to, RouteLocation from);

/// <summary>One row of a route table. Rows are equal when their path patterns are.</summary>
/// <param name="path">The pattern, such as "/PropsNotEnough/:Props".</param>
/// <param name="loadAddress">The view's address, which may hold the pattern's parameters; "Views" + path by default.</param>
/// <param name="name">A free label.</param>
/// <param name="beforeEnter">Asked by push and replace, never by going back.</param>
/// <param name="beforeLeave">Asked by back and replace, never by a push on top.</param>
public readonly struct RouteRecord(
    string path, string? loadAddress = null, string? name = null, NavigationGuard? beforeEnter = null, NavigationGuard? beforeLeave = null)
    : IEquatable<RouteRecord>
{
    public string Path { get; } = path ?? throw new ArgumentNullException(nameof(path));

    public string LoadAddress { get; } = loadAddress ?? "Views" + path;

    public string? Name { get; } = name;

    public NavigationGuard? BeforeEnter { get; } = beforeEnter;

    public NavigationGuard? BeforeLeave { get; } = beforeLeave;

    public static implicit operator RouteRecord(string path) => new(path);

    public bool Equals(RouteRecord other) => Path == other.Path;

    public override bool Equals(object? obj) => obj is RouteRecord other && Equals(other);

    public override int GetHashCode() => Path?.GetHashCode() ?? 0;
}

/// <summary>A guard's decision. The router acts on <see cref="Next"/> only.</summary>
public readonly record struct Navigation(bool Next, bool IsRedirected = false, RouteLocation Redirect = default)
{
    public static implicit operator Navigation(bool next) => new(next);

    public override string ToString() => $"{nameof(Next)}: {Next}, {nameof(Redirect)}: {Redirect}";
}
