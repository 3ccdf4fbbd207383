namespace Vantrel.Content.Items;

/// <summary>
/// Turns a falling item's best side towards the player, who would otherwise see mostly backs and bottoms.
/// It leaves a slow item alone, so the pile still tumbles and comes to rest.
/// </summary>
internal sealed class GoodSideUp(Body body) : Component
{
    private const float SlowestSpeed = 0.8f;
    private const float MostAskew = MathF.PI * 0.4f;

    /// <summary>The wanted spin, in radians a second, for each radian by which the item is turned away.</summary>
    private const float Eagerness = 6;

    /// <summary>The share of the wanted spin that is taken on in one fixed step.</summary>
    private const float Grip = 0.2f;

    protected override void OnFixedUpdate()
    {
        if (!body.Alive() || body.Kinematic || body.Velocity.LengthSquared() < SlowestSpeed * SlowestSpeed)
            return;
        var face = Vector3.Transform(-Vector3.UnitZ, Node.Rotation);
        var off = MathF.Acos(Math.Clamp(face.Y, -1, 1));
        var wanted = Vector3.Cross(face, Vector3.UnitY).Normalized() * off * Eagerness;
        body.AngularVelocity = Vector3.Lerp(body.AngularVelocity, wanted with { Y = WantedTwist() }, Grip);
    }

    /// <summary>
    /// The spin about the vertical axis.
    /// An item may lie askew on the screen, but is turned back from standing on its head, where it is hard to recognise.
    /// </summary>
    private float WantedTwist()
    {
        var top = Vector3.Transform(Vector3.UnitY, Node.Rotation);
        var askew = MathF.Atan2(top.X, top.Z);
        return (Math.Clamp(askew, -MostAskew, MostAskew) - askew) * Eagerness;
    }
}
