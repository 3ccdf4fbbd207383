/*
 * Instantiates all its addresses at the same time in the first create phase after a registration,
 * and skips the later phases once that has succeeded.
 */
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Logic.Phases;

namespace Vantrel.Game.Logic.Preparing;

/// <summary>Puts some templates into the scene, once, before its first play is shown.</summary>
public sealed class AssetsLoadLogic(IReadOnlyList<string> addresses) : IRegister, IGameCreate
{
    private bool _isLoaded;

    public bool Enable { get; set; } = true;

    public IDisposable OnRegister()
    {
        // The logic can outlive a scene, so each registration makes it load again.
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
        // A load that was cancelled or threw leaves the flag off, and the next create phase tries
        // again.
        _isLoaded = !cancellationToken.IsCancellationRequested;
    }

    private Task<Node?[]> LoadAssetsAsync(CancellationToken token) =>
        Task.WhenAll(addresses.Select(address => Assets.InstantiateAsync(address, token: token)));
}
