using SkiaSharp;

namespace Vantrel.Content.Effects.Shapes;

/// <summary>
/// The one picture that all particles share, so that any number of effects is drawn in one batch.
/// Shapes are painted in white and greys between -1 and 1, and take their colour from the particle.
/// </summary>
internal sealed class ShapeSheet
{
    private const int Columns = 5, Rows = 4, Cell = 192;

    // Keeps neighbours from bleeding in when the sheet is drawn small.
    private const int Margin = 8;

    private readonly List<Action<SKCanvas>> _shapes = [];

    public ShapeSheet() => Texture = new Lazy<Texture>(() => Rasterise(Columns * Cell, Rows * Cell, PaintCells));

    public Lazy<Texture> Texture { get; }

    public ParticleShape Add(Action<SKCanvas> paint)
    {
        if (_shapes.Count == Columns * Rows) throw new InvalidOperationException("The sheet of particle shapes is full: give it another row.");
        var corner = Corner(_shapes.Count);
        _shapes.Add(paint);
        var size = new Vector2(Columns, Rows) * Cell;
        return new ParticleShape(Texture, new Area((corner + new Vector2(Margin - 1)) / size, (corner + new Vector2(Cell - Margin + 1)) / size));
    }

    private static Vector2 Corner(int index) => new Vector2(index % Columns, index / Columns) * Cell;

    private void PaintCells(SKCanvas canvas)
    {
        foreach (var (index, paint) in _shapes.Index())
        {
            canvas.ResetMatrix();
            canvas.Translate(Corner(index).X + Cell / 2, Corner(index).Y + Cell / 2);
            canvas.Scale(Cell / 2 - Margin);
            paint(canvas);
        }
    }

    public static Texture Rasterise(int width, int height, Action<SKCanvas> paint)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        paint(canvas);
        return new Texture(width, height, bitmap.Bytes) { Mipmaps = true };
    }
}
