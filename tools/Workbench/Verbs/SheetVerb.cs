/*
 * Draws the addresses of one kind into cells and saves them as one picture. Choose lists the
 * addresses in a headless host of its own, which is closed before the darkroom opens; then the
 * sheet shoots each address in turn. The sheets are found by their base class, so a new one also
 * shows in the usage text.
 */
using Vantrel.Content;
using Vantrel.Workbench.Pictures;
using Vantrel.Workbench.Sheets;

namespace Vantrel.Workbench.Verbs;

/// <summary>Draws everything of a kind side by side.</summary>
internal sealed class SheetVerb : IVerb
{
    private readonly Sheet[] _sheets = [.. Implementations.Of<Sheet>()];

    public string Name => "sheet";

    public string Usage => $"""
        {string.Join('|', _sheets.Select(sheet => sheet.Name))} FILE.png
            Draws everything of that kind on one sheet. It takes the options of "picture" but --crop, and:
            --only A,B       only addresses that contain one of these
            --columns N
        """;

    public int Run(Arguments arguments)
    {
        var kind = arguments.Plain(0, "The kind");
        var file = arguments.Plain(1, "The file");
        var sheet = _sheets.FirstOrDefault(sheet => sheet.Name == kind)
            ?? throw new CannotStartException(
                $"There is no sheet \"{kind}\": choose {string.Join(", ", _sheets.Select(known => known.Name))}.");
        // Without --only the single part is empty, which every address contains.
        var addresses = Choose(sheet, arguments.Text("only")?.Split(',') ?? [""]);
        var columns = arguments.Whole("columns", sheet.Columns);
        if (arguments.Has("crop"))
            throw new CannotStartException("A sheet cannot be cropped: --crop is for \"picture\".");
        using var darkroom = new Darkroom();
        List<Picture> cells = [];
        using (var progress = new Progress(addresses.Length))
        {
            foreach (var address in addresses)
            {
                cells.AddRange(sheet.Shoot(darkroom, address, arguments));
                progress.Advance();
            }
        }
        // Shoot reads options too, so what is left unread is known only now.
        arguments.RefuseUnread();
        ContactSheet.Save(cells, columns, file);
        return darkroom.ExitCode;
    }

    private static string[] Choose(Sheet sheet, string[] parts)
    {
        using var host = Host.Headless();
        ContentCatalog.Register();
        // Shows needs the host and the registered content, so the choice is put into an array
        // before the host is disposed.
        string[] chosen = [.. Studio.Addresses.Where(address => parts.Any(address.Contains) && sheet.Shows(address))];
        return chosen.Length > 0 ? chosen : throw new CannotStartException($"Nothing belongs on this sheet of {sheet.Name}: widen --only.");
    }
}
