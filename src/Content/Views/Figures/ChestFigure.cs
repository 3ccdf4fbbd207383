using Vantrel.Content.Effects;
using Vantrel.Content.Sounds;

namespace Vantrel.Content.Views.Figures;

/// <summary>
/// A chest in layers, so that it can hop and open.
/// Its timelines leave its own node alone, for the caller to move and scale.
/// </summary>
public sealed class ChestFigure
{
    public const float HopSeconds = 1.2f;
    public const float OpenSeconds = 1.5f;

    /// <summary>When, in <see cref="Opening"/>, the lid flies up.</summary>
    public const float LidTime = 0.5f;

    // Heights in the drawings, which are 512 high.
    private const float Drawn = 512, HingeLine = 270, FootLine = 476;

    private readonly float _unit;
    private readonly Node _shadow;
    private readonly Node _foot;
    private readonly Node _openLid;
    private readonly Node _light;
    private readonly Node _beams;
    private readonly Node _lid;
    private readonly Node _plate;

    /// <summary>Builds a closed chest in the skin "Star", "Level", "Gold", "Silver" or "Bronze".</summary>
    public ChestFigure(Node parent, string skin, float size)
    {
        Node = parent.Part("Figure", 0, 0, size, size);
        _unit = size / Drawn;
        _shadow = Node.Halo(size / 2, FootLine * _unit, 0.9f * size, 0.12f * size, Palette.Dusk.WithAlpha(0.6f), 12).Node;
        _foot = Node.Part("Foot", size / 2, FootLine * _unit);
        _openLid = Layer($"{skin}/LidOpen").Hidden();
        _light = Layer("Light").Hidden();
        var mouth = _foot.Part("Mouth", 0, (HingeLine - FootLine) * _unit);
        _beams = mouth.AddEffect("Effects/ChestLight", active: false).With(beams => beams.Scale = 85 * _unit).Node;
        Layer($"{skin}/Body");
        _lid = Layer($"{skin}/Lid");
        _plate = Layer(skin is "Star" or "Level" ? $"{skin}Plate" : "LockPlate");
    }

    public Node Node { get; }

    /// <summary>Adds one layer of the chest, which turns and scales about the lid's hinge.</summary>
    private Node Layer(string picture)
    {
        var hinge = _foot.Part(Assets.NameOf(picture), 0, (HingeLine - FootLine) * _unit);
        hinge.Picture($"Chest/{picture}", 0, (Drawn / 2 - HingeLine) * _unit, Drawn * _unit);
        return hinge;
    }

    /// <summary>One impatient hop and a rest; it can be looped.</summary>
    public Timeline Hopping() => new Timeline("Hop", HopSeconds)
        .On(_foot).OffsetY((0.14f, 0), (0.36f, 80 * _unit, Ease.OutQuad), (0.58f, 0, Ease.InQuad))
        .Squash((0, 1), (0.14f, 0.88f, Ease.OutQuad), (0.24f, 1.08f), (0.56f, 1), (0.64f, 0.9f, Ease.OutQuad), (0.84f, 1, Ease.OutBack))
        .Angle((0.14f, 0), (0.3f, 4, Ease.OutSine), (0.46f, -3, Ease.InOutSine), (0.58f, 0))
        .On(_shadow).Scale((0.14f, 1), (0.36f, 0.75f, Ease.OutQuad), (0.58f, 1, Ease.InQuad));

    /// <summary>The chest rattles, crouches, throws its lid open and shines.</summary>
    public Timeline Opening() => new Timeline("Opening", OpenSeconds)
        .Sound(0, "ChestShake").Sound(LidTime, "ChestOpen")
        .On(_shadow).Scale((0, 1))
        .On(_foot).OffsetY((0, 0))
        .Angle((0, 0), (0.05f, 3), (0.11f, -4), (0.17f, 5), (0.23f, -6), (0.29f, 6), (0.35f, -5), (0.42f, 0))
        .Squash((0, 1), (0.3f, 0.96f), (0.46f, 0.84f, Ease.OutQuad), (0.57f, 1.12f, Ease.OutQuad), (0.8f, 1, Ease.OutBack))
        .On(_lid).Active(0, LidTime + 0.04f).ScaleY((LidTime - 0.02f, 1), (LidTime + 0.04f, 0.3f))
        .On(_openLid).Active(LidTime + 0.04f).ScaleY((LidTime + 0.04f, 0.4f), (LidTime + 0.22f, 1, Ease.OutBack))
        .On(_plate).OffsetY((LidTime, 0), (LidTime + 0.25f, -92 * _unit, Ease.OutBounce)).Scale((LidTime, 1), (LidTime + 0.15f, 0.8f))
        .On(_light).Active(LidTime).Scale((LidTime, 0.3f), (LidTime + 0.2f, 1.15f, Ease.OutQuad), (OpenSeconds, 0.9f, Ease.InOutSine))
        .On(_beams).Burst(LidTime);
}
