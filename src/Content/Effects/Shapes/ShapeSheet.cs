using SkiaSharp;

namespace Vantrel.Content.Effects.Shapes;

/// <summary>
/// The one picture that all particles share, so that any number of effects is drawn in one batch.
/// Shapes are painted in white and greys between -1 and 1, and take their colour from the particle.
/// </summary>
internal sealed class ShapeSheet
{
    private const int Columns = 5, Rows = 4, Cell = 192, Sizes = 4;

    // The margin keeps neighbouring shapes from bleeding in when the sheet is drawn small.
    private const int Margin = 8;

    // The smaller copies of the whole sheet stand in a column to the right of the largest.
    private static readonly Vector2 _largest = new Vector2(Columns, Rows) * Cell, _whole = _largest * new Vector2(1.5f, 1);

    private readonly List<Action<SKCanvas>> _shapes = [];

    public ShapeSheet() => Texture = new Lazy<Texture>(() => Rasterise((int)_whole.X, (int)_whole.Y, PaintSizes));

    public Lazy<Texture> Texture { get; }

    public ParticleShape Add(Action<SKCanvas> paint)
    {
        if (_shapes.Count == Columns * Rows)
            throw new InvalidOperationException("The sheet of particle shapes is full: give it another row.");
        var corner = Corner(_shapes.Count);
        _shapes.Add(paint);
        var cell = new Area(corner, corner + new Vector2(Cell)).Grown(1 - Margin);
        var toShares = Matrix3x2.CreateScale(Vector2.One / _whole);
        return new ParticleShape(Texture, [.. Enumerable.Range(0, Sizes).Select(size => cell.Bounds(PlaceOf(size) * toShares))]);
    }

    private static Matrix3x2 PlaceOf(int size)
    {
        var corner = size == 0 ? default : _largest * new Vector2(1, 1 - 2f / (1 << size));
        return Matrix3x2.CreateScale(1f / (1 << size)) * Matrix3x2.CreateTranslation(corner);
    }

    private static Vector2 Corner(int index) => new Vector2(index % Columns, index / Columns) * Cell;

    private void PaintSizes(SKCanvas canvas)
    {
        for (var size = 0; size < Sizes; size++)
            PaintCells(canvas, PlaceOf(size));
    }

    private void PaintCells(SKCanvas canvas, Matrix3x2 place)
    {
        foreach (var (index, paint) in _shapes.Index())
        {
            canvas.SetMatrix(SKMatrix.CreateScaleTranslation(place.M11, place.M22, place.M31, place.M32));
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
        return new Texture(width, height, bitmap.Bytes);
    }
}
