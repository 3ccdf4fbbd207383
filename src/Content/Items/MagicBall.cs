/*
 * Defines the magic items. Each entry of Kinds pairs a name and colours with a method that draws a
 * flat sign. Sculpt calls that method, OnSixSides wraps the sign round the ball, and the result is
 * scaled to Radius, which ItemTemplates also uses for the collider.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items;

/// <summary>A magic item: a glossy ball in two crossed gold hoops, with its sign raised on all six sides.</summary>
internal sealed class MagicBall(string name, uint colour, Func<Shape> sign, Ink signInk) : Recipe
{
    /// <summary>
    /// Sculpt works at about twice the final size: the ball of 0.94 ends up at 0.47, which leaves a
    /// little room inside the collider for hoops and signs.
    /// </summary>
    public const float Radius = 0.5f;

    public static IReadOnlyList<MagicBall> Kinds { get; } =
    [
        new("lightning_3", 0x7A3BE8, Bolt, 0xFFE033),
        new("fire_9", 0x9E1226, Flame, 0xFFA01E),
        new("frozen_time", 0x3FB2F2, Clock, White),
        new("box_adder", 0x27A844, Plus, White),
        new("box_cleaner", 0xF2509A, Broom, Cream),
        new("wind_up", 0x0FA396, Whirl, White),
    ];

    public override string Name => name;

    /// <summary>
    /// Six raised signs need more triangles than an ordinary item gets.
    /// A level holds only a few balls, so it can afford them.
    /// </summary>
    public override int Triangles => 3 * PileTriangles;

    /// <summary>
    /// The same number colours the ball's ink, so the glitter tinted with it in ItemTemplates
    /// matches the ball.
    /// </summary>
    public Color Colour => Color.Hex(colour);

    /// <summary>
    /// The wrapped signs ignore depth and would run right through the ball, so Keep leaves just the
    /// part within a thin shell at the surface.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(colour).Glazed, Ball(0.94))
        .Add(Gold, Hoop(0.93, 0.075).Turn(-35.26, 45))
        .Add(Gold, Hoop(0.93, 0.075).Turn(35.26, -45))
        .Add(signInk, OnSixSides(sign()).Keep(0, Ball(0.92).Shell(0.07)))
        .Scaled(Radius);

    /// <summary>
    /// Picks the side by the largest coordinate and asks the flat sign at the other two. The factor
    /// with MathF.Sign flips the sideways axis on opposite sides, so that the sign is not mirrored
    /// when seen from outside: (0.2, 0.1, -0.9) is looked up at (-0.2, 0.1). On a tie Z goes before
    /// X, and X before Y.
    /// </summary>
    private static Shape OnSixSides(Shape sign) => point => Vector3.Abs(point) switch
    {
        var size when size.Z >= size.X && size.Z >= size.Y => sign(new(point.X * MathF.Sign(point.Z), point.Y, 0)),
        var size when size.X >= size.Y => sign(new(-point.Z * MathF.Sign(point.X), point.Y, 0)),
        _ => sign(new(point.X, -point.Z * MathF.Sign(point.Y), 0)),
    };

    private static Shape Bolt() => Stencil((0.2, 0.5), (-0.32, -0.08), (-0.04, -0.08), (-0.2, -0.5), (0.32, 0.1), (0.04, 0.1)).Puff(0.02);

    /// <summary>
    /// The tip and the notch stay outside Smooth, so they remain sharp while the rest is rounded.
    /// </summary>
    private static Shape Flame() => Stencil(
    [
        (0.04, 0.52),
        .. Smooth((0.2, 0.24), (0.35, -0.1), (0.22, -0.37), (0, -0.43), (-0.26, -0.34), (-0.35, -0.06), (-0.27, 0.24)),
        (-0.12, 0.08),
    ]);

    /// <summary>
    /// The hands are cut out of the raised dial.
    /// </summary>
    private static Shape Clock() => Dot(0, 0, 0.43).Cut(0, Stroke(0.055, (0, 0.27), (0, 0), (0.2, -0.1)));

    private static Shape Plus() => All(Patch(0, 0, 0.42, 0.13), Patch(0, 0, 0.13, 0.42));

    private static Shape Broom() => All(
        Patch(0, 0.29, 0.06, 0.29),
        Stencil(Symmetric((0.13, 0.02), (0.2, -0.1), (0.28, -0.5)))
            .Cut(0, All(Band(-0.13, 0.025), Patch(0.085, -0.5, 0.025, 0.18).Mirror()))).Lean(40);

    /// <summary>
    /// Eight points, 75 degrees apart, move outwards from 0.06 to 0.41 and make nearly one and a
    /// half turns.
    /// </summary>
    private static Shape Whirl() =>
        Stroke(0.065, Smooth([.. Enumerable.Range(0, 8).Select(step => OnCircle(step * 75, 0.06 + step * 0.05))]));
}
