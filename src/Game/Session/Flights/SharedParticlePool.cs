using Vantrel.Game.Core;
using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.Session.Flights;

/// <summary>The star bursts that the collectors of a screen share.</summary>
public sealed class SharedParticlePool : Component
{
    /// <summary>By default the star burst, below the pool's own node.</summary>
    public UIParticleObjectPool StarParticlePool { get => field ??= new(CoreAssets.StarBurst, Node); set; }

    public void PlayOneShot(Vector3 position, float scale) => StarParticlePool.PlayOneShot(position, scale, Token);

    protected override void OnDestroy() => StarParticlePool.Dispose();
}

/// <summary>A pool of one particle effect that is drawn among the widgets.</summary>
public sealed class UIParticleObjectPool(string address, Node hierarchyParent)
    : AssetReferenceObjectPool<Particles>(address, hierarchyParent)
{
    /// <summary>Plays the effect once at a world position, and takes it back when its longest system has run.</summary>
    public void PlayOneShot(Vector3 position, float scale, CancellationToken cancellation)
    {
        var effect = Rent();
        effect.Node.SetAsLastSibling();
        effect.Node.Position = position;
        effect.Scale = scale;
        effect.Play();
        DelayReturn(effect, effect.Node.AllBelow<Particles>().Max(system => system.Duration), cancellation).Detach();
    }

    protected override void OnBeforeReturn(Particles instance)
    {
        base.OnBeforeReturn(instance);
        instance.Node.SetParent(HierarchyParent, keepWorld: false);
    }
}
