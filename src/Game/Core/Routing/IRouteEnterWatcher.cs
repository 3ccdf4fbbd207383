namespace Vantrel.Game.Core.Routing;

/// <summary>A view that, when it replaces another, comes in completely before the old one leaves.</summary>
public interface IRouteEnterWatcher
{
    Task OnRouteEnterAsyncWithResult();
}
