/*
 * Shoots one address in a darkroom and saves the result as a sheet, even if it is a single
 * picture. The options travel along to Shoot, so unknown ones are refused only afterwards, but
 * still before the file is written. The darkroom supplies the exit code.
 */
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Verbs;

/// <summary>Draws one thing alone.</summary>
internal sealed class PictureVerb : IVerb
{
    public string Name => "picture";

    public string Usage => """
        ADDRESS FILE.png
            Draws a scene, view, effect, model or sprite alone, with made-up data. An unknown address lists similar ones.
            --size WxH       pixels (540x960)
            --seconds S      how long it runs first
            --strip N        a film strip of N pictures, from --from S (0) to --seconds
            --taps X,Y,S ..  taps at design pixels from the upper left, each at a time
            --crop X,Y,W,H   only this part, in design pixels
            --angles X,Y,Z   where the camera looks at a model;  --zoom F  nearer;  --back RRGGBB  the ground
            --data DIR       a data folder in place of an empty one;  --seed N;  --internal;  --log  print the log
            Many addresses take more. An unknown option lists them all, and the classes in tools/Workbench/Previews explain them.
        """;

    public int Run(Arguments arguments)
    {
        var address = arguments.Plain(0, "The address");
        var file = arguments.Plain(1, "The file");
        var columns = arguments.Whole("columns", 6);
        using var darkroom = new Darkroom();
        var pictures = darkroom.Shoot(address, arguments, arguments.Size(new(540, 960)), Crop(arguments));
        arguments.RefuseUnread();
        if (pictures[0].Shown is not { Width: > 0, Height: > 0 })
            throw new CannotStartException("--crop X,Y,W,H takes design pixels, and these leave nothing of the picture.");
        // A picture by itself loses its label; several keep theirs and are laid out in columns.
        ContactSheet.Save(pictures.Count == 1 ? [pictures[0] with { Label = null }] : pictures, columns, file);
        return darkroom.ExitCode;
    }

    /// <summary>
    /// Turns a width and a height into the far edges that an Area takes: 100,200,300,50 becomes
    /// 100, 200, 400, 250. Without four numbers the result is null.
    /// </summary>
    private static Area? Crop(Arguments arguments) =>
        arguments.Numbers("crop", "X,Y,W,H") is [var x, var y, var width, var height] ? new(x, y, x + width, y + height) : null;
}
