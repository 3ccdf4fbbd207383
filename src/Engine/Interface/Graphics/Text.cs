using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Engine.Interface.Graphics;

/// <summary>Shows a text, its capitals aligned in the rectangle. What does not fit overflows, unless it wraps or shrinks.</summary>
public class Text : Graphic
{
    private const float ShrinkStep = 0.94f;
    private const float LeastFontSize = 8;

    private readonly SpriteView _view = new();
    private (TextSprite Sprite, Vector2 Size)? _block;
    private (Vector2 Room, Color Color) _blockMadeFor;

    public string Value { get; set => Change(ref field, value ?? ""); } = "";

    public float FontSize { get; set => Change(ref field, value); } = 48;

    public TextStyle Style { get; set => Change(ref field, value); } = TextStyle.Plain;

    public TextAlign Align { get; set => Change(ref field, value); } = TextAlign.Center;

    public VerticalAlign VerticalAlign { get; set; } = VerticalAlign.Middle;

    /// <summary>Breaks lines between words at the rectangle's width.</summary>
    public bool Wraps { get; set => Change(ref field, value); }

    /// <summary>Makes the letters smaller until they fit the rectangle's width and, when wrapped, its height.</summary>
    public bool ShrinksToFit { get; set => Change(ref field, value); }

    /// <summary>The rectangle follows the text, as a layout needs it: its height when the text wraps, else its width.</summary>
    public bool FitsContent { get; set => Change(ref field, value); }

    /// <summary>The pictures that sprite tags name. Without a set, tags are ordinary text.</summary>
    public SpriteSet? Sprites { get; set => Change(ref field, value); }

    public Color OutlineColor { get => Style.OutlineColor; set => Style = Style with { OutlineColor = value }; }

    /// <summary>A share of the font size.</summary>
    public float OutlineWidth { get => Style.OutlineWidth; set => Style = Style with { OutlineWidth = value }; }

    /// <summary>A share of the font size.</summary>
    public float Dilation { get => Style.Dilation; set => Style = Style with { Dilation = value }; }

    /// <summary>The size of the letters as they are shown, after wrapping and shrinking.</summary>
    public Vector2 ShownSize => Block.Size;

    private (TextSprite Sprite, Vector2 Size) Block
    {
        get
        {
            var wanted = (Room: Wraps || ShrinksToFit ? Rect.Size : default, Color: Color with { A = 1 });
            if (_block is null || _blockMadeFor != wanted)
            {
                _block = Compose(wanted.Room, wanted.Color);
                _blockMadeFor = wanted;
            }
            return _block.Value;
        }
    }

    /// <summary>How wide another text would be at the size at which this one is shown.</summary>
    public float WidthOf(string text) => (Block.Sprite with { Value = text }).Size.X;

    protected override void OnEnable() => FitRect();

    protected internal override void Paint(Brush brush, in Appearance appearance)
    {
        if (Value.Length == 0)
            return;

        var (sprite, size) = Block;
        var share = new Vector2((int)Align, 2 - (int)VerticalAlign) / 2;
        var corner = Rect.Local.At(share) - size * share;

        // The colour is painted into the letters, because a tint would also stain their outline.
        var faded = appearance with { Tint = Color.White with { A = appearance.Tint.A } };
        _view.Show(sprite, new Area(corner, corner + size), faded, brush.Clip, size)?.Paint(brush, default);
    }

    private (TextSprite, Vector2) Compose(Vector2 room, Color color)
    {
        var sprite = new TextSprite(Value, FontSize, Style, color)
        {
            Align = Align,
            Sprites = Sprites,
            WrapWidth = Wraps ? room.X : float.PositiveInfinity,
        };
        var size = sprite.Size;
        while (ShrinksToFit && sprite.FontSize > LeastFontSize && (size.X > room.X + 0.5f || (Wraps && !FitsContent && size.Y > room.Y)))
        {
            sprite = sprite with { FontSize = Math.Max(LeastFontSize, sprite.FontSize * (Wraps ? ShrinkStep : room.X / size.X)) };
            size = sprite.Size;
        }
        return (sprite, size);
    }

    private void Change<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value))
            return;
        setting = value;
        _block = null;
        FitRect();
    }

    private void FitRect()
    {
        if (!FitsContent || !Node.Alive())
            return;
        if (Wraps)
            Rect.SetHeight(ShownSize.Y);
        else
            Rect.SetWidth(new TextSprite(Value, FontSize, Style, Color) { Sprites = Sprites }.Size.X);
    }
}
