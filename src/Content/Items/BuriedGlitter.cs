namespace Vantrel.Content.Items;

/// <summary>
/// Particles are painted over the pile, so the halo of a buried ball would crown whatever lies on top and invite a wrong tap.
/// While the ball is covered, only a few glints rise from its place to tell where to dig.
/// </summary>
internal sealed class BuriedGlitter(Node ball, Particles[] halo, Particles[] glints) : Component
{
    private const float SecondsBetweenLooks = 0.2f;
    private const float EyeHeight = 30;
    private const float Reach = 0.3f;

    private static readonly Vector3[] _spots = [new(0, 0, 0), new(Reach, 0, 0), new(-Reach, 0, 0), new(0, 0, Reach), new(0, 0, -Reach)];

    private bool? _wasInSight;
    private double _nextLook;

    protected override void OnEnable()
    {
        _wasInSight = null;
        _nextLook = 0;
    }

    protected override void OnAfterUpdate()
    {
        if (Clock.Time < _nextLook)
            return;
        _nextLook = Clock.Time + SecondsBetweenLooks;
        var isInSight = IsInSight();
        if (isInSight == _wasInSight)
            return;
        _wasInSight = isInSight;
        foreach (var system in glints)
            Switch(system, !isInSight);
        foreach (var system in halo)
            Switch(system, isInSight);
    }

    /// <summary>
    /// Casts rays down on five spots of the ball.
    /// Three must be clear for it to come into sight and two for it to stay there, so that a half covered ball does not flicker.
    /// </summary>
    private bool IsInSight()
    {
        if (ball.Layer != Layer.Default || ball.Get<Body>() is not { Collisions: true })
            return true;
        var seen = 0;
        foreach (var spot in _spots)
        {
            if (Physics.Ray(new(ball.Position + spot + EyeHeight * Vector3.UnitY, -Vector3.UnitY)) is not { } hit || hit.Node == ball)
                seen++;
        }

        return seen >= (_wasInSight == true ? 2 : 3);
    }

    private static void Switch(Particles system, bool isOn)
    {
        if (!isOn)
            system.StopEmitting(withChildren: false);
        else if (!system.IsEmitting)
            system.Play(withChildren: false);
    }
}
