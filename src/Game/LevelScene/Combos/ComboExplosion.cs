/*
 * Shows pooled bursts in the combo's colour and decides at which counts they come.
 * ComboExplosionController checks each new count and either calls Burst or, below 2, calls the
 * bursts back at once. SetColor only stores the colour and Burst paints it on the rented instance,
 * so it must be set before the burst that is to show it.
 */
using Vantrel.Game.Tracking;

namespace Vantrel.Game.LevelScene.Combos;

/// <summary>Bursts of streaks and paper in the combo's colour.</summary>
public sealed class ComboExplosion : PoolOwner<Rect>
{
    /// <summary>
    /// Keeps one Explosion for each pooled instance, so its graphics and particles are searched for
    /// only at its first burst.
    /// </summary>
    private readonly Dictionary<Rect, Explosion> _explosions = [];
    private Color _color;

    public float ExplosionDuration { get; set; }

    protected override void OnStart() => Node.SetActive(!LocalGroupUtils.IsExp17GroupB());

    /// <summary>Sets the colour of later bursts. Those already showing keep theirs.</summary>
    public void SetColor(Color color) => _color = color;

    public void Burst()
    {
        var instance = ObjectPool.Rent();
        if (!_explosions.TryGetValue(instance, out var explosion))
            _explosions[instance] = explosion = new Explosion(instance.Node);
        explosion.Paint(_color);
        ReturnAfter(instance, ExplosionDuration).Detach();
    }

    public void CancelBurstExplosion() => ReturnAllNow();

    private sealed class Explosion(Node root)
    {
        private readonly List<Graphic> _graphics = root.AllBelow<Graphic>();
        private readonly List<Particles> _particleSystems = root.AllBelow<Particles>();
        private Color _color;

        public void Paint(Color color)
        {
            // A reused instance still wears its last colour, so an equal one needs no repainting.
            if (color == _color)
                return;
            _color = color;
            _graphics.ForEach(graphic => graphic.Color = color);
            _particleSystems.ForEach(system => system.StartColor = color);
        }
    }
}

/// <summary>Sets off the explosion at certain combo counts.</summary>
public sealed class ComboExplosionController : Component
{
    public required ComboExplosion ComboExplosion { get; set; }
    public required IReadOnlyList<int> RaiseComboValues { get; set; }

    public void OnComboChange(int comboValue)
    {
        if (ComboThresholds.NeedReset(comboValue))
            CancelBurst();
        else if (NeedBurst(comboValue))
            RaiseBurst();
    }

    /// <summary>
    /// With 3, 5 and 8 listed, 5 and 9 burst but 4 does not. The list must not be empty, as Max
    /// throws on an empty one.
    /// </summary>
    public bool NeedBurst(int comboValue) => RaiseComboValues.AreMetBy(comboValue);

    public void RaiseBurst() => ComboExplosion.Burst();

    public void CancelBurst() => ComboExplosion.CancelBurstExplosion();
}
