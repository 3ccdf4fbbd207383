using R3;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;

namespace Vantrel.Game.Core.Views;

/// <summary>A view that shows the player's counts and listens to messages.</summary>
public class BaseView : View
{
    protected ReactStore.Store Store { get; } = ReactStore.Store.Instance;

    public void DisableInteract() => CanvasGroup?.Interactable = false;

    public void EnableInteract() => CanvasGroup?.Interactable = true;

    protected static Observable<T> Receive<T>() => Broker.Default.Receive<T>();
}

/// <summary>The overlay that takes all taps just before an ad shows.</summary>
public sealed class AdLoading : BaseView;
