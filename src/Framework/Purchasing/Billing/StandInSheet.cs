/*
 * Shows a product's details and turns the tester's click into one of two callbacks. Open creates
 * the sheet from its asset, fills it and wires both buttons through CloseOn.
 */
namespace Vantrel.Framework.Purchasing.Billing;

/// <summary>The dialog in which the stand-in store asks whether to buy. It outlives scenes, since a purchase waits for it.</summary>
public sealed class StandInSheet : Component
{
    public const string Address = "Purchase/StandInSheet";

    public required Text TitleText { get; init; }
    public required Text DescriptionText { get; init; }
    public required Text PriceText { get; init; }
    public required Button BuyButton { get; init; }
    public required Button CancelButton { get; init; }

    public static void Open(SkuDetails details, Action bought, Action cancelled)
    {
        var sheet = Assets.Instantiate(Address).Require<StandInSheet>();
        // A scene change would otherwise destroy the sheet, and the waiting purchase would get no
        // answer.
        sheet.Node.KeepAcrossScenes();
        sheet.TitleText.Value = details.Title;
        sheet.DescriptionText.Value = details.Description;
        sheet.PriceText.Value = details.Price;
        sheet.CloseOn(sheet.BuyButton, bought);
        sheet.CloseOn(sheet.CancelButton, cancelled);
    }

    private void CloseOn(Button button, Action answer) => button.Clicked.AddListener(() =>
    {
        // The sheet is destroyed before the answer runs, so either button also closes it.
        Node.Destroy();
        answer();
    });
}
