namespace Vantrel.Framework.Purchasing.Billing;

/// <summary>The stand-in store's question. It outlives a change of scene, since a purchase is waiting for its answer.</summary>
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
        sheet.Node.KeepAcrossScenes();
        (sheet.TitleText.Value, sheet.DescriptionText.Value, sheet.PriceText.Value) = (details.Title, details.Description, details.Price);
        sheet.CloseOn(sheet.BuyButton, bought);
        sheet.CloseOn(sheet.CancelButton, cancelled);
    }

    private void CloseOn(Button button, Action answer) => button.Clicked.AddListener(() =>
    {
        Node.Destroy();
        answer();
    });
}
