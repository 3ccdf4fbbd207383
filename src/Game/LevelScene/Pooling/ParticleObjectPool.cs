using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.LevelScene.Pooling;

public enum ParticleStop { StopEmittingAndClear, StopEmitting }

/// <summary>A pool of one effect, which is stopped when it comes back.</summary>
public sealed class ParticleObjectPool(string address, Node hierarchyParent) : ComponentPool<Particles>(hierarchyParent)
{
    public ParticleStop StopBehavior { get; init; }

    /// <summary>Lets the living particles end their lives while the effect waits in the pool.</summary>
    public bool KeepActiveOnReturn { get; init; }

    protected override Particles CreateInstance() => GetComponent(Assets.Instantiate(address, HierarchyParent));

    private Particles GetComponent(Node instance) =>
        instance.GetBelow<Particles>() ?? throw new InvalidOperationException($"\"{address}\" has no particle system.");

    protected override void OnBeforeReturn(Particles instance)
    {
        if (!KeepActiveOnReturn)
            base.OnBeforeReturn(instance);

        if (StopBehavior == ParticleStop.StopEmitting)
            instance.StopEmitting();
        else
            instance.StopAndClear();
    }
}
