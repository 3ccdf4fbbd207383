using Vantrel.Game.Core;

namespace Vantrel.Game.Session.Flights;

/// <summary>The star bursts that the collectors of a screen share.</summary>
public sealed class SharedParticlePool : Component
{
    /// <summary>By default the star burst, below the pool's own node.</summary>
    public UIParticleObjectPool StarParticlePool { get => field ??= new(CoreAssets.StarBurst, Node); set; }

    public void PlayOneShot(Vector3 position, float scale) => StarParticlePool.PlayOneShot(position, scale, Token);

    protected override void OnDestroy() => StarParticlePool.Dispose();
}
