/*
 * Gathers four top folders on one sheet, with the base class's sizes.
 */
namespace Vantrel.Workbench.Sheets;

internal sealed class IconSheet : Sheet
{
    public override string Name => "icons";

    public override bool Shows(string address) => address.Split('/')[0] is "Icons" or "Pictures" or "Toys" or "Hats";
}
