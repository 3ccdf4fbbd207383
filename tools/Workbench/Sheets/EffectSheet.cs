/*
 * Puts addresses whose first part is Effects or UI on a sheet of eight columns.
 */
using Vantrel.Desktop;

namespace Vantrel.Workbench.Sheets;

internal sealed class EffectSheet : Sheet
{
    public override string Name => "effects";
    public override int Columns => 8;
    protected override PixelSize Size => new(252, 448);

    public override bool Shows(string address) => address.Split('/')[0] is "Effects" or "UI";
}
