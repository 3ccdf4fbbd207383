using System.Collections.Specialized;
using R3;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Session;

/// <summary>
/// The base of the game's scene connectors. When it starts it reads the scene's parameters, opens the root view, and starts the
/// scene.
/// </summary>
public abstract class BaseConnector : Connector
{
    /// <summary>The canvas under which the routed views are made.</summary>
    public Canvas Canvas { get; set; } = null!;

    protected static Director Director => Director.Instance;

    protected Store Store { get; } = Director.Instance.Store;

    protected ReactStore.Store UIStore { get; } = ReactStore.Store.Instance;

    protected sealed override void OnStart()
    {
        if (Director.ReadSceneParams() is { } parameters)
            OnReadSceneParams(parameters);
        LoadRootView();
        OnSceneStart();
    }

    protected virtual void OnReadSceneParams(NameValueCollection parameters) { }

    protected abstract void LoadRootView();

    /// <summary>The scene's own start, with the root view already open.</summary>
    protected abstract void OnSceneStart();

    /// <summary>Game messages and interface messages travel on the same broker.</summary>
    protected static Observable<T> Receive<T>() => Broker.Default.Receive<T>();

    protected static Observable<T> ReceiveUI<T>() where T : UIMessage => Receive<T>();
}
