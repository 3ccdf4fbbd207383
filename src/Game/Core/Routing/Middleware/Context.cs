namespace Vantrel.Game.Core.Routing.Middleware;

/// <summary>What middleware learns of a navigation. The from-record is empty when the from-location matches no route.</summary>
public sealed record Context(RouteLocation ToLocation, RouteLocation FromLocation, RouteRecord ToRecord, RouteRecord FromRecord, View View);
