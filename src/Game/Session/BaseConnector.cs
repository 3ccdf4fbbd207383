using System.Collections.Specialized;
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Session;

/// <summary>
/// The base of the game's scene connectors. When it starts it reads the scene's parameters, opens the root view, and starts the
/// scene. An exception on the way has the whole scene set up anew, because half a scene could lose a win or hold the player for good.
/// </summary>
public abstract class BaseConnector : Connector
{
    /// <summary>The scene that was last set up anew, until home has come up.</summary>
    private static readonly HostLocal<string?> _renewed = new(() => null);

    private NameValueCollection? _parameters;
    private bool _isGivenUp;

    /// <summary>The canvas under which the routed views are made.</summary>
    public Canvas Canvas { get; set; } = null!;

    protected static Director Director => Director.Instance;

    protected Store Store { get; } = Director.Instance.Store;

    protected ReactStore.Store UIStore { get; } = ReactStore.Store.Instance;

    protected sealed override void OnCreate() => SetUp(base.OnCreate);

    protected sealed override void OnStart() => SetUp(StartScene);

    private void StartScene()
    {
        _parameters = Director.ReadSceneParams();
        if (_parameters is not null)
            OnReadSceneParams(_parameters);
        LoadRootView();
        OnSceneStart();
        if (Scenes.Active.Address == SceneKeys.Home)
            _renewed.Value = null;
    }

    private void SetUp(Action step)
    {
        if (_isGivenUp)
            return;
        try
        {
            step();
        }
        catch (Exception error)
        {
            SetUpAnew(error);
        }
    }

    /// <summary>Loads the scene once more after an error. When that has failed too, the player is taken home.</summary>
    protected void SetUpAnew(Exception error)
    {
        Log.Exception(error);
        if (_isGivenUp || _renewed.Value == SceneKeys.Home)
            return;
        _isGivenUp = true;
        var scene = Scenes.Active.Address;
        var next = _renewed.Value == scene ? SceneKeys.Home : scene;
        _renewed.Value = next;
        Director.CutScene(next, _parameters ?? Director.ReadSceneParams());
    }

    protected virtual void OnReadSceneParams(NameValueCollection parameters) { }

    protected abstract void LoadRootView();

    /// <summary>The scene's own start, with the root view already open.</summary>
    protected abstract void OnSceneStart();

    /// <summary>Game messages and interface messages travel on the same broker.</summary>
    protected static Observable<T> Receive<T>() => Broker.Default.Receive<T>();

    protected static Observable<T> ReceiveUI<T>() where T : UIMessage => Receive<T>();
}
