using Vantrel.Game.Core.Routing;

namespace Vantrel.Game.Launch;

public static class Routes
{
    /// <summary>The loading scene has a router like every scene, though it pushes nothing.</summary>
    public static IReadOnlyList<RouteRecord> LoadingRoutes { get; } = ["index", "home"];
}
