/*
 * Shows whole views, uncropped, seven to a row.
 */
using Vantrel.Desktop;

namespace Vantrel.Workbench.Sheets;

internal sealed class ViewSheet : Sheet
{
    /// <summary>
    /// Ends in a slash, so "ViewsOld/A" stays out and LabelOf can cut off exactly this length.
    /// </summary>
    private const string Folder = "Views/";

    public override string Name => "views";
    public override int Columns => 7;
    protected override PixelSize Size => new(288, 512);
    protected override Area? Crop => null;

    public override bool Shows(string address) => address.StartsWith(Folder);

    /// <summary>Many views differ only in their folder.</summary>
    protected override string LabelOf(string address) => address[Folder.Length..];
}
