/*
 * Paints the draw lists of one debug surface. For each command, Paint sets the clip and sends its
 * triangles to the brush, with corners mapped through Matrix and the letters' texture as paint.
 * Drawn and Matrix must be set before painting.
 */
using ImGuiNET;

namespace Vantrel.Desktop.DebugPages;

/// <summary>Paints the triangles of the library's latest pass like any other flat shapes.</summary>
internal sealed class ImGuiPainter(Texture letters, int order) : IPainter
{
    public DrawPass Pass => DrawPass.Debug;

    public int Order => order;

    /// <summary>
    /// While this is null or no longer valid, Paint draws nothing.
    /// </summary>
    public ImDrawDataPtr? Drawn { get; set; }

    /// <summary>From the library's space to the view.</summary>
    public GuiMatrix Matrix { get; set; }

    public void Paint(Brush brush)
    {
        if (Drawn is not { Valid: true } drawn)
            return;
        for (var i = 0; i < drawn.CmdListsCount; i++)
        {
            var list = drawn.CmdListsRange[i];
            for (var command = 0; command < list.CmdBuffer.Size; command++)
                Paint(brush, list, list.CmdBuffer[command]);
        }
    }

    private void Paint(Brush brush, ImDrawListPtr list, ImDrawCmdPtr command)
    {
        var clip = command.ClipRect;
        // The library's y axis points down and its rectangle is left, top, right, bottom. W is
        // therefore the lower edge, and the corners passed are lower left and upper right.
        brush.Clip = new(Matrix.ToScreen(new(clip.X, clip.W)), Matrix.ToScreen(new(clip.Z, clip.Y)));
        var paint = new Paint(letters);
        for (var index = command.IdxOffset; index < command.IdxOffset + command.ElemCount; index += 3)
            brush.Triangle(paint, At(index), At(index + 1), At(index + 2));

        Corner At(uint index)
        {
            // Indices count from the command's own vertex offset, not from the start of the list.
            var vertex = list.VtxBuffer[(int)command.VtxOffset + list.IdxBuffer[(int)index]];
            // Red is in the lowest byte and alpha in the highest: 0xFF0000FF becomes (1, 0, 0, 1).
            var color = new Vector4((byte)vertex.col, (byte)(vertex.col >> 8), (byte)(vertex.col >> 16), vertex.col >> 24) / byte.MaxValue;
            return new(Matrix.ToScreen(vertex.pos), vertex.uv, new(color.X, color.Y, color.Z, color.W));
        }
    }
}
