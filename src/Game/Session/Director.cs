using System.Collections.Specialized;
using Vantrel.Game.Core.State;

namespace Vantrel.Game.Session;

/// <summary>Outlives all scenes: it owns the saved state, changes scenes and carries parameters between them.</summary>
public sealed class Director
{
    private static readonly HostLocal<Director> _instance = new(() => new Director());

    private NameValueCollection? _sceneParams;

    private Director() => PlayerMixin = new PlayerMixin(Store);

    public static Director Instance => _instance.Value;

    public Store Store { get; } = new();

    public PlayerMixin PlayerMixin { get; }

    private static ReactStore.Player Shown => ReactStore.Store.Instance.Player;

    /// <summary>What the last scene left for this one. Reading clears it.</summary>
    public NameValueCollection? ReadSceneParams() => Interlocked.Exchange(ref _sceneParams, null);

    /// <summary>Changes the scene as soon as it has loaded.</summary>
    public void CutScene(string sceneKey, NameValueCollection? parameters = null)
    {
        _sceneParams = parameters;
        CutSceneForGoodAsync(sceneKey).Detach();
    }

    /// <summary>
    /// Changes the scene, not before the pause has ended. A scene that cannot be built is tried once more: this is for a scene in which the
    /// player could do nothing but wait.
    /// </summary>
    public static async Task CutSceneForGoodAsync(string sceneKey, Task? pause = null)
    {
        SceneLoad next;
        try
        {
            next = await CutSceneAsync(sceneKey);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Exception(error);
            next = await CutSceneAsync(sceneKey);
        }
        await (pause ?? Task.CompletedTask);
        await next.Activate();
    }

    /// <summary>Loads a scene that the caller then activates.</summary>
    public Task<SceneLoad> CutSceneAsync(string sceneKey, NameValueCollection? parameters)
    {
        _sceneParams = parameters;
        return CutSceneAsync(sceneKey);
    }

    /// <summary>Loads a scene that the caller then activates, and leaves the pending parameters alone.</summary>
    public static async Task<SceneLoad> CutSceneAsync(string sceneKey)
    {
        var load = Scenes.Load(sceneKey, activate: false);
        await load;
        return load;
    }

    /// <summary>Makes the screens show the profile's gold, props, free props and attempts.</summary>
    public void SyncData()
    {
        SyncData([ItemNames.GoldCoins, .. ReactStore.Props.Names]);
        foreach (var name in ReactStore.Props.Names)
            Shown.SetFreePropsCount(name, Store.Player.QueryItemFreeCount(name));
        Shown.CurrentMainLevelAttempts = Store.Player.CurrentMainLevelAttempts;
    }

    /// <summary>Makes the screens show the profile's owned counts of gold or of the named props.</summary>
    public void SyncData(params IEnumerable<string> itemNames)
    {
        foreach (var name in itemNames)
            (name == ItemNames.GoldCoins ? Shown.Gold : Shown.MatchProps(name)).Set(Store.Player.QueryItemCount(name));
    }
}
