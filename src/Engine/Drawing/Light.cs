namespace Vantrel.Engine.Drawing;

/// <summary>The light of one frame. The sun's direction points at the sun and is given on the screen: x right, y up, z away.</summary>
public readonly record struct Lighting(Vector3 SunDirection, Color Sun, Color Ambient, Color Shadow, float ShadowStrength);

/// <summary>
/// The sun, shining along its node's +z, and the sky. Every camera gets it from the same side of the screen as a camera
/// that looks straight down, so a model looks alike in the box and on an upright scenery. Without one the defaults hold.
/// </summary>
public sealed class Light : Component
{
    private static readonly Quaternion _defaultRotation = Angles.ToRotation(59, 132, 0);

    internal static Lighting Default { get; } = new Light().ShiningAlong(_defaultRotation);

    public Color Color { get; set; } = Color.Hex(0xFFF4E0);
    public float Intensity { get; set; } = 1.1f;
    public Color ShadowColor { get; set; } = Color.Hex(0x2B1C5A);
    public float ShadowStrength { get; set; } = 0.45f;
    public Color AmbientColor { get; set; } = Color.Hex(0xDDE6FF);
    public float AmbientIntensity { get; set; } = 1.2f;

    internal Lighting Lighting => ShiningAlong(Node.Rotation);

    private Lighting ShiningAlong(Quaternion rotation)
    {
        var toSun = Vector3.Transform(-Vector3.UnitZ, rotation);
        var toSunOnScreen = new Vector3(toSun.X, toSun.Z, -toSun.Y);
        return new(toSunOnScreen, Times(Color, Intensity), Times(AmbientColor, AmbientIntensity), ShadowColor, ShadowStrength);
    }

    private static Color Times(Color color, float factor) => new(color.R * factor, color.G * factor, color.B * factor, 1);

    protected override void OnEnable() => Scenery.Current.Lights.Add(this);

    protected override void OnDisable() => Scenery.Current.Lights.Remove(this);
}
