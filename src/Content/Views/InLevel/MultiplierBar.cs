/*
 * Builds the bar of multipliers in which a moving pointer picks one. Build paints the fields as a
 * single sprite, lays a label over each and hands the ranges and the pointer to a MultipleBar.
 * Labels, ranges and sprite all read the same table, so a change to it reaches all three. A locked
 * bar is grey and its pointer inactive, but it is otherwise complete.
 */
using SkiaSharp;
using Vantrel.Game.Core.Widgets;

namespace Vantrel.Content.Views.InLevel;

/// <summary>The victory screen's five fields of multipliers, and the pointer that sweeps over them.</summary>
internal static class MultiplierBar
{
    private const float FieldWidth = 172;
    private const float FieldHeight = 112;
    /// <summary>
    /// The pointer's reach to either side of the middle. It is less than half the bar, 430, so the
    /// pointer turns 20 before the ends and never leaves the outer fields.
    /// </summary>
    private const float Sweep = 410;
    private const float SweepSeconds = 1.2f;

    private static readonly (int Multiple, Tone Tone)[] _fields =
        [(2, Tone.Blue), (3, Tone.Green), (5, Tone.Gold), (3, Tone.Green), (2, Tone.Blue)];
    /// <summary>
    /// Must stay below _fields, since static fields are set in the order they are written. Five
    /// fields of 172 make 860.
    /// </summary>
    private static readonly float _width = _fields.Length * FieldWidth;

    public static MultipleBar Build(Node parent, float y, bool locked)
    {
        parent.Plate(540, y + 7, _width + 40, 166, locked ? Tone.Grey : Tone.Violet, 50, gleam: false);
        var bar = parent.Image(new Fields(locked), 540, y, _width, FieldHeight).Named("MultiplierBar").Node;
        foreach (var (index, (multiple, tone)) in _fields.Index())
            bar.Label($"X{multiple}", (index + 0.5f) * FieldWidth, 50, tone == Tone.Gold ? 72 : 58, locked ? Tone.Grey : tone);
        // Places count from the bar's left edge here, so the pointer starts at 430 - 410 = 20, the
        // left end of its sweep.
        var pointer = bar.Picture("MultiplierPointer", _width / 2 - Sweep, -34, 112);
        pointer.Node.SetActive(!locked);
        // Ranges are given by their left edge, measured from the bar's middle: -430, -258, -86, 86
        // and 258. A pointer at 0 is past -86 but not 86, so it stands on the X5.
        return new MultipleBar
        {
            MultipleRanges =
            [
                .. _fields.Select((field, index) => new MultipleBar.MultipleRange(index * FieldWidth - _width / 2, field.Multiple)),
            ],
            Range = Sweep,
            TotalTime = SweepSeconds,
            Pointer = pointer.Rect,
        };
    }

    private sealed record Fields(bool Locked) : Sprite
    {
        private const float Radius = 32;

        public override Edges Overhang(Vector2 size) => new(Painting.Outline + 2);

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            // The outline reaches beyond the bar, so it is painted before the clip that rounds the
            // corners of the fields.
            canvas.InkAround(Painting.Whole(size), Radius);
            using var inside = canvas.Inside(Painting.Whole(size), Radius);
            foreach (var (index, field) in _fields.Index())
            {
                var tone = Locked ? Tone.Grey : field.Tone;
                var area = SKRect.Create(index * FieldWidth, 0, FieldWidth, size.Y);
                canvas.Box(area, 0, tone.Top, tone.Bottom);
                canvas.Box(area with { Top = size.Y - 14 }, 0, tone.Edge);
                canvas.Box(area with { Bottom = 50 }, 0, Palette.White(0.25f), Palette.White(0));
                // The line is 6 wide and centred on the border, so it covers 3 of the field
                // before, which is already painted. The first field has no neighbour to its left.
                if (index > 0)
                    canvas.Box(SKRect.Create(area.Left - 3, 0, 6, size.Y), 0, Palette.Ink);
            }
        }
    }
}
