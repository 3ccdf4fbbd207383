using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Engine.Effects;

/// <summary>
/// A particle system. It starts when its node becomes active and is cleared when that is hidden. Below a canvas it is drawn
/// in order between the widgets, anywhere else by the cameras of its layer. An effect of several systems has the rest on child nodes.
/// </summary>
public sealed class Particles(ParticleStyle style) : AnimatedComponent, IWorldPainter
{
    public const float NormalScale = 100;

    private readonly ParticleCloud _cloud = new();
    private Canvas? _canvas;
    private CanvasGraphic? _graphic;
    private bool _hasBurst;
    private float _scale = NormalScale;
    private float _time;
    private float _owedByTime;
    private float _owedByDistance;
    private Vector3? _lastPosition;

    public ParticleStyle Style { get; set; } = style;

    /// <summary>The length of one run, and of the whole effect for those who wait for it.</summary>
    public float Duration { get; set; } = 1;

    public bool Loops { get; set; }
    public bool PlayOnActivation { get; set; } = true;

    /// <summary>The colour of new particles, unless their style has colours of its own.</summary>
    public Color StartColor { get; set; } = Color.White;

    /// <summary>Multiplies the size of new particles.</summary>
    public float StartSize { get; set; } = 1;

    /// <summary>Width and height of new particles in hundreds of design units, for a system that is fitted to the view.</summary>
    public Vector2? StartSizePerAxis { get; set; }

    /// <summary>The size of the whole effect in percent; setting it sets that of the systems below too.</summary>
    public float Scale
    {
        get => _scale;
        set
        {
            _scale = value;
            if (Node is null)
                return;
            foreach (var below in Systems(withChildren: true))
                below._scale = value;
        }
    }

    public bool IsEmitting { get; private set; }
    public bool IsPaused { get; private set; }
    public int Count => _cloud.Count;

    /// <summary>Whether this system or one below it still emits or has living particles.</summary>
    public bool IsAlive => Systems(withChildren: true).Any(system => system.IsEmitting || system.Count > 0);

    Layer IWorldPainter.Layer => Node.Layer;

    private protected override FrameStep Step => FrameStep.Effects;

    /// <summary>How many world units one design unit of this effect measures.</summary>
    private float Unit => Math.Abs(Node.WorldScale.X) * Scale / NormalScale * (_canvas is null ? CanvasMetrics.WorldUnitsPerUnit : 1);

    protected override void OnEnable()
    {
        base.OnEnable();
        Painters.Add(this);
        if (PlayOnActivation)
            Restart();
    }

    /// <summary>Starts a new run, also while one is going on.</summary>
    public void Play(bool withChildren = true) => ForEach(withChildren, static system => system.Restart());

    public void Pause(bool withChildren = true) => ForEach(withChildren, static system => system.IsPaused = true);

    /// <summary>Goes on from where the particles stood.</summary>
    public void Resume(bool withChildren = true) => ForEach(withChildren, static system => system.IsPaused = false);

    /// <summary>Sends out no more; the living particles end their lives.</summary>
    public void StopEmitting(bool withChildren = true) => ForEach(withChildren, static system => system.IsEmitting = false);

    public void StopAndClear(bool withChildren = true) => ForEach(withChildren, static system => system.Clear());

    private IEnumerable<Particles> Systems(bool withChildren) => withChildren ? Node.AllBelow<Particles>() : [this];

    private void ForEach(bool withChildren, Action<Particles> action)
    {
        foreach (var system in Systems(withChildren))
            action(system);
    }

    private void Restart()
    {
        if (!Style.StaysBehind && !Loops)
            _cloud.Clear();
        IsEmitting = Node.ActiveInHierarchy;
        IsPaused = false;
        _hasBurst = false;
        _time = 0;
        _lastPosition = null;
        _owedByTime = 0;
        _owedByDistance = 0;

        // Nothing is sent out before the end of the frame's updates, so the caller may still place and colour the effect.
        HoldFirstFrame();
    }

    private void Clear()
    {
        IsEmitting = false;
        IsPaused = false;
        _cloud.Clear();
    }

    private protected override void Advance(float seconds)
    {
        if (IsPaused || !IsEmitting && Count == 0)
            return;
        FindCanvas();
        _cloud.Move(Style, seconds);
        if (!IsEmitting)
            return;
        _time += seconds;
        Emit(seconds, Node.Position);
        if (_time < Duration)
            return;
        if (Loops)
        {
            _time %= Duration;
            _hasBurst = false;
        }
        else
        {
            IsEmitting = false;
        }
    }

    private void FindCanvas()
    {
        _canvas = Canvas.Of(Node);
        if (_canvas is not null)
            _graphic ??= Node.Add(new CanvasGraphic(this));
    }

    private void Emit(float seconds, Vector3 position)
    {
        var from = _lastPosition ?? position;
        _lastPosition = position;
        if (_time < Style.Delay)
            return;
        if (!_hasBurst)
            _cloud.Emit(this, Style.Burst, position, _time);
        _hasBurst = true;
        if (_time - seconds > Style.Delay + Style.EmitFor)
            return;
        _owedByTime += Style.PerSecond * seconds;
        if (Style.Spacing > 0 && Unit > 0)
            _owedByDistance += Vector3.Distance(from, position) / (Style.Spacing * Unit);
        var count = TakeWhole(ref _owedByTime) + TakeWhole(ref _owedByDistance);

        // The births are spread along the way that the node has come in this frame, so a trail has no gaps however fast it flies.
        for (var index = 1; index <= count; index++)
        {
            // After a long frame, particles that would already have died are skipped, or they would all be shown at once in a heap.
            var age = seconds * (count - index) / count;
            if (age < Style.Life.At(1))
                _cloud.Emit(this, Style.Arms, Vector3.Lerp(from, position, (float)index / count), _time - age);
        }
    }

    private static int TakeWhole(ref float owed)
    {
        const int MostInOneFrame = 64;
        var whole = (int)owed;
        owed -= whole;
        return Math.Min(whole, MostInOneFrame);
    }

    void IWorldPainter.Paint(Brush brush, in Lens lens)
    {
        if (_canvas is null && Count > 0)
            Paint(brush, lens.WorldToScreen, Unit * lens.PixelsPerUnit, 1);
    }

    private void Paint(Brush brush, in Matrix4x4 worldToScreen, float pixels, float alpha)
    {
        foreach (ref var particle in _cloud.Living)
        {
            var origin = Vector3.Transform(Style.StaysBehind ? particle.Birthplace : Node.Position, worldToScreen);
            particle.Paint(brush, Style, origin.AsVector2(), pixels, alpha);
        }
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Painters.Remove(this);
        Clear();
    }

    /// <summary>Holds the system's place in the order of its canvas, which also fades and clips it.</summary>
    private sealed class CanvasGraphic(Particles system) : Graphic
    {
        protected internal override void Paint(Brush brush, in Appearance appearance)
        {
            if (system is { Count: > 0, _canvas: { } canvas })
                system.Paint(brush, canvas.WorldToScreen, appearance.Scale.X * system.Scale / NormalScale, appearance.Tint.A);
        }
    }
}
