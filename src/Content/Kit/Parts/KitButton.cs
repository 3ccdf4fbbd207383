namespace Vantrel.Content.Kit.Parts;

/// <summary>
/// A button of the kit. Its own node only takes the taps, so the game is free to tween it. Everything visible lies in a child,
/// which sinks and shrinks while pressed. Captions, icons and prices line up on the face in the order in which they are added.
/// </summary>
public sealed class KitButton(PlateShape? shape) : Button
{
    private ButtonLook _look = null!;

    /// <summary>Null for a button without a plate.</summary>
    public Image? Plate { get; private set; }

    /// <summary>Build here whatever is to move with a press. It is as large as the button without its lower edge.</summary>
    public Node Face { get; private set; } = null!;

    public Text Caption { get; private set; } = null!;

    public Image Icon { get; private set; } = null!;

    public Text Price { get; private set; } = null!;

    private float Height => Rect.Size.Y;

    private Node Row => (_look.Row ??= Face.Row(Rect.Size.X / 2, Face.Rect().Size.Y / 2, Height * 0.11f).Rect()).Node;

    protected override void OnAttach()
    {
        base.OnAttach();
        var skin = Node.Overlay("Skin");
        var faceHeight = Height - (shape?.EdgeAt(Height) ?? 0);
        Plate = shape is null ? null : skin.Add(new Image { Sprite = shape });
        Face = skin.Part("Face", Rect.Size.X / 2, faceHeight / 2, Rect.Size.X, faceHeight);
        _look = skin.Add(new ButtonLook(this));
    }

    public KitButton WithCaption(string text, float? size = null) =>
        this.With(_ => Caption = Words(text, size ?? Height * 0.45f).Named("Caption"));

    public KitButton WithIcon(string name, float? size = null, bool shadow = true) =>
        this.With(_ => Icon = Row.Icon(name, 0, 0, size ?? Height * 0.63f, shadow));

    /// <summary>An icon and, smaller than the caption, what it costs: "GoldCoins" and "100", or "Video" and "Free".</summary>
    public KitButton WithPrice(string icon, string price) =>
        WithIcon(icon).Costly().With(_ => Price = Words(price, Height * 0.35f).Named("Price"));

    /// <summary>Keeps its colours while it is locked, for a button that the game locks only for moments.</summary>
    public KitButton NeverGrey() => this.With(_ => _look.Greys = false);

    private Text Words(string text, float size)
    {
        var label = Row.Label(text, 0, 0, size, shape?.Tone);
        _look.Words.Add(label);
        return label;
    }
}
