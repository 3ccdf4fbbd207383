using Jitter2;
using Jitter2.Collision;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Vantrel.Engine.Simulation;

/// <summary>The one Jitter2 world of a host. It is stepped on the main thread alone, so that a seed always gives the same pile.</summary>
internal sealed class PhysicsWorld : IDisposable
{
    private const int Substeps = 2;

    private static readonly HostLocal<PhysicsWorld> _current = new(() => new PhysicsWorld());

    private readonly World _world = new()
    {
        Gravity = new JVector(0, -Physics.Gravity, 0),
        SubstepCount = Substeps,
        NarrowPhaseFilter = new Untangler(),

        // Otherwise contacts are solved in the order of a hash table, which is salted anew in every process.
        SolveMode = SolveMode.Deterministic,
    };

    private readonly List<Solid> _solids = [];
    private readonly List<Solid> _stale = [];
    private readonly List<IDynamicTreeProxy> _candidates = [];
    private readonly List<ConvexShape> _shapes = [];

    private PhysicsWorld() => FrameLoop.Add(FrameStep.Physics, Step);

    public static PhysicsWorld Current => _current.Value;

    public bool IsAtRest => !_solids.Exists(static solid => solid.IsAwake);

    public RigidBody Add(Solid solid)
    {
        _solids.Add(solid);
        return _world.CreateRigidBody();
    }

    public void Remove(Solid solid, RigidBody native)
    {
        _solids.Remove(solid);
        _world.Remove(native);
    }

    public void QueueRefresh(Solid solid) => _stale.Add(solid);

    private void Refresh()
    {
        foreach (var solid in _stale)
            solid.Refresh();
        _stale.Clear();
    }

    private void Step()
    {
        Refresh();
        foreach (var solid in _solids)
            solid.BeforeStep();
        _world.Step(Clock.FixedStep, multiThread: false);
        for (var i = 0; i < _solids.Count; i++)
            _solids[i].AfterStep();
    }

    /// <summary>Wakes the sleepers that a body has been put into, or has grown into.</summary>
    public void WakeOverlapping(RigidBody native)
    {
        foreach (var shape in native.Shapes)
        {
            _world.DynamicTree.Query(_candidates, shape.WorldBoundingBox);
            foreach (var other in TakeCandidates())
                if (Sleep.Of(other.RigidBody!) is { IsAsleep: true } sleeper && other.Overlaps(shape))
                    sleeper.Wake();
        }
    }

    /// <summary>The shapes that the ray may meet. The list is reused by the next query.</summary>
    public List<ConvexShape> ShapesAlong(Ray ray)
    {
        Refresh();
        _world.DynamicTree.Query(_candidates, ray.Origin, ray.Direction);
        return TakeCandidates();
    }

    /// <summary>The shapes that may reach into the box. The list is reused by the next query.</summary>
    public List<ConvexShape> ShapesNear(Bounds bounds)
    {
        Refresh();
        _world.DynamicTree.Query(_candidates, new JBoundingBox(bounds.Min, bounds.Max));
        return TakeCandidates();
    }

    private List<ConvexShape> TakeCandidates()
    {
        _shapes.Clear();
        foreach (var candidate in _candidates)
            _shapes.Add((ConvexShape)candidate);
        _candidates.Clear();
        return _shapes;
    }

    public void Dispose() => _world.Dispose();
}
