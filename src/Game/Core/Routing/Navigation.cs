namespace Vantrel.Game.Core.Routing;

/// <summary>A guard's decision. The router acts on <see cref="Next"/> only.</summary>
public readonly record struct Navigation(bool Next, bool IsRedirected = false, RouteLocation Redirect = default)
{
    public static implicit operator Navigation(bool next) => new(next);

    public override string ToString() => $"{nameof(Next)}: {Next}, {nameof(Redirect)}: {Redirect}";
}
