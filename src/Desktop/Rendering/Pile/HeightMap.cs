using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Rendering.Pile;

/// <summary>A cell that has changed between two heights, and the area in which a shader reads from it.</summary>
internal readonly record struct HeightChange(Area Area, float Lower, float Higher);

/// <summary>A small grid of heights, made on the processor and read by a shader. Places in it run from 0 to 1.</summary>
internal sealed class HeightMap : IDisposable
{
    /// <summary>A cell keeps its height until it is off by more than this; otherwise every tremor would redraw its surroundings.</summary>
    private const float Unnoticed = 0.04f;

    private readonly int _width;
    private readonly int _height;
    private readonly bool _widensPoints;
    private readonly float[] _blurWeights;
    private readonly float[] _heights;
    private readonly float[] _halfBlurred;
    private readonly float[] _shown;
    private readonly TexelGrid _texels;
    private readonly List<HeightChange> _changes = [];

    /// <summary>
    /// The blur weights run from the middle outwards. A widened point raises its four nearest cells, which closes the gaps between points.
    /// </summary>
    public HeightMap(int width, int height, float[] blurWeights, bool widensPoints = false)
    {
        _width = width;
        _height = height;
        _blurWeights = blurWeights;
        _widensPoints = widensPoints;
        _heights = new float[width * height];
        _halfBlurred = new float[width * height];
        _shown = new float[width * height];
        _texels = TexelGrid.OfNumbers(width, height);
    }

    public uint Texture => _texels.Id;

    public void Begin() => Array.Clear(_heights);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Raise(Vector2 place, float height)
    {
        var shift = _widensPoints ? 0.5f : 0;
        var x = float.ConvertToIntegerNative<int>(place.X * _width - shift);
        var y = float.ConvertToIntegerNative<int>(place.Y * _height - shift);
        if ((uint)x < _width - 1 && (uint)y < _height - 1)
            _heights[y * _width + x] = float.MaxNative(_heights[y * _width + x], height);
    }

    /// <summary>Passes each height on to the cell that many places further. It runs backwards, so that none is passed on twice.</summary>
    private void Widen(int step)
    {
        for (var cell = _heights.Length - Vector<float>.Count; cell >= step; cell -= Vector<float>.Count)
            Vector.MaxNative(new Vector<float>(_heights, cell), new Vector<float>(_heights, cell - step)).CopyTo(_heights, cell);
    }

    /// <summary>Blurs what was raised and hands it to the shader.</summary>
    public ReadOnlySpan<HeightChange> Finish()
    {
        if (_widensPoints)
        {
            Widen(1);
            Widen(_width);
        }
        Blur(_heights, _halfBlurred, 1);
        Blur(_halfBlurred, _heights, _width);
        _changes.Clear();
        for (var cell = 0; cell < _heights.Length; cell++)
        {
            // A return to height 0 is shown however small the change, or the last trace of a shadow would stay on the floor.
            if (MathF.Abs(_heights[cell] - _shown[cell]) > (_heights[cell] == 0 ? 0 : Unnoticed))
                Show(cell);
        }
        _texels.Replace(_shown);
        return CollectionsMarshal.AsSpan(_changes);
    }

    private void Show(int cell)
    {
        var size = new Vector2(_width, _height);
        var center = new Vector2(cell % _width + 0.5f, cell / _width + 0.5f);
        float before = _shown[cell], now = _shown[cell] = _heights[cell];
        _changes.Add(new(Area.Around(center / size, new Vector2(2) / size), MathF.Min(before, now), MathF.Max(before, now)));
    }

    private void Blur(float[] source, float[] target, int step)
    {
        var reach = (_blurWeights.Length - 1) * step;
        for (var cell = reach; cell + reach + Vector<float>.Count <= source.Length; cell += Vector<float>.Count)
        {
            var sum = new Vector<float>(source, cell) * _blurWeights[0];
            for (var i = 1; i < _blurWeights.Length; i++)
                sum += (new Vector<float>(source, cell - i * step) + new Vector<float>(source, cell + i * step)) * _blurWeights[i];
            sum.CopyTo(target, cell);
        }
    }

    public void Dispose() => _texels.Dispose();
}
