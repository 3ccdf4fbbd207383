using Vantrel.Content.Effects;
using Vantrel.Content.Sounds;

namespace Vantrel.Content.Views.Figures;

/// <summary>The gift pack in layers, so that it can wobble and fall open. Its timelines leave its own node alone.</summary>
public sealed class GiftPackFigure
{
    public const float WobbleSeconds = 1.2f;
    public const float OpenSeconds = 0.8f;

    // Places in the drawings, which are 512 wide and high.
    private const float Drawn = 512, FootLine = 480, SideLine = 80, LidLine = 206, KnotLine = 150;

    private readonly float _unit;
    private readonly Node _foot;
    private readonly Node _box;
    private readonly Node[] _sides;
    private readonly Node _lid;
    private readonly Node _bow;
    private readonly Node _ribbons;

    public GiftPackFigure(Node parent, float x, float y, float size)
    {
        Node = parent.Part("Figure", x, y, size, size);
        _unit = size / Drawn;
        _ribbons = Node.Overlay("Cannon").AddEffect("Effects/Ribbons", active: false).With(ribbons => ribbons.Scale = 135 * _unit).Node;
        _foot = Node.Part("Foot", size / 2, FootLine * _unit);
        var mirror = _foot.Part("Mirror", 0, 0);
        mirror.LocalScale = new Vector3(-1, 1, 1);
        _sides = [Layer(_foot, "Side", SideLine, FootLine).Hidden(), Layer(mirror, "Side", SideLine, FootLine).Hidden()];
        _box = Layer(_foot, "Box", Drawn / 2, FootLine);
        _lid = Layer(_foot, "Lid", Drawn / 2, LidLine);
        _bow = Layer(_foot, "Bow", Drawn / 2, KnotLine);
    }

    public Node Node { get; }

    /// <summary>A layer that turns and scales about a point of the drawing.</summary>
    private Node Layer(Node parent, string picture, float x, float y)
    {
        var pivot = parent.Part(picture, (x - Drawn / 2) * _unit, (y - FootLine) * _unit);
        pivot.Picture($"GiftPack/{picture}", (Drawn / 2 - x) * _unit, (Drawn / 2 - y) * _unit, Drawn * _unit);
        return pivot;
    }

    /// <summary>The pack wobbles as if something stirred inside. The timeline can be looped.</summary>
    public Timeline Wobbling() => new Timeline("Wobble", WobbleSeconds)
        .On(_foot).Angle((0, 0), (0.12f, 7, Ease.OutSine), (0.3f, -7, Ease.InOutSine), (0.46f, 5, Ease.InOutSine),
            (0.6f, -2, Ease.InOutSine), (0.72f, 0, Ease.InOutSine))
        .Squash((0, 1), (0.12f, 1.05f), (0.6f, 0.97f), (0.8f, 1))
        .On(_bow).Scale((0.1f, 1), (0.3f, 1.12f, Ease.OutSine), (0.7f, 1, Ease.InOutSine));

    /// <summary>The bow comes undone, the lid flies off and the sides fall open, until nothing is left.</summary>
    public Timeline Opening() => new Timeline("Opening", OpenSeconds)
        .Sound(0, "PackOpen")
        .On(_foot).Squash((0, 1), (0.16f, 0.86f, Ease.OutQuad), (0.26f, 1.1f, Ease.OutQuad), (0.4f, 1)).Alpha((0.42f, 1), (0.66f, 0))
        .On(_bow).Scale((0, 1), (0.08f, 1.25f, Ease.OutQuad), (0.22f, 0, Ease.InQuad)).Angle((0, 0), (0.22f, 40))
        .On(_lid).OffsetY((0.2f, 0), (0.7f, 620 * _unit, Ease.OutCubic)).OffsetX((0.2f, 0), (0.7f, 240 * _unit))
        .Angle((0.2f, 0), (0.7f, -70))
        .On(_box).Active(0, 0.26f)
        .Each(_sides.Length, (timeline, side) => timeline.On(_sides[side]).Active(0.26f).Angle((0.26f, 0), (0.62f, 90, Ease.OutBounce)))
        .On(_ribbons).Burst(0.22f);
}
