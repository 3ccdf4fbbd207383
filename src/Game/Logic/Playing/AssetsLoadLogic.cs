/*
 * Instantiates the templates at all its addresses together in the create phase and remembers that
 * it did, so later games in the same scene skip the load. The settings types supply the addresses.
 */
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic.Phases;

namespace Vantrel.Game.Logic.Playing;

/// <summary>Puts some templates into the scene, once, before its first play is shown.</summary>
public sealed class AssetsLoadLogic(IReadOnlyList<string> addresses) : IRegister, IGameCreate
{
    private bool _isLoaded;

    public bool Enable { get; set; } = true;

    public IDisposable OnRegister()
    {
        // The logic can outlive its scene, so the flag is cleared when a scene starts and the
        // templates are loaded again.
        _isLoaded = false;
        return Disposable.Empty;
    }

    public async Task OnCreateAsync(CancellationToken cancellationToken)
    {
        if (_isLoaded)
        {
            Logger.Log("AssetsLoadLogic isLoaded");
            return;
        }

        await LoadAssetsAsync(cancellationToken);
        // A cancelled load leaves the flag false, so the next create phase tries again; an
        // exception skips this line, with the same effect.
        _isLoaded = !cancellationToken.IsCancellationRequested;
    }

    private Task<Node?[]> LoadAssetsAsync(CancellationToken token) =>
        Task.WhenAll(addresses.Select(address => Assets.InstantiateAsync(address, token: token)));
}

/// <summary>Loads the templates of a shared set. Nothing in the game uses it.</summary>
public sealed class ReferenceSetAssetsLoad : ScriptableLogic
{
    public required GameObjectReferenceSet SceneObjectReferenceSet { get; set; }

    public override ILogic CreateLogic() => new AssetsLoadLogic([.. SceneObjectReferenceSet.Set]);
}

public sealed class ScriptableAssetsLoadLogic : ScriptableLogic
{
    public IReadOnlyList<string> AssetReferences { get; set; } = [];

    public override ILogic CreateLogic() => new AssetsLoadLogic(AssetReferences);
}
