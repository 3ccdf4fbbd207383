/*
 * Shows one product with a test card and reports the tester's choice through one of three
 * callbacks. The opener chains SetProduct and the On methods to fill the sheet; OnStart wires the
 * buttons and shows the current card. Which card is in use lives in PurchasingData, not here, so
 * it is shared by whatever else reads it. Both buttons end in Answer, which leaves the sheet
 * before it invokes a callback.
 */
using Vantrel.Framework.Panels;
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing.Billing;

/// <summary>The debug store's sheet, on which a tester pays with a card that always approves or always declines.</summary>
public sealed class DebugStorePanel : BasePanel
{
    public const string Approving = "Test card, always approves";
    public const string Declining = "Test card, always declines";

    private Action? _paid;
    private Action? _failed;
    private Action? _cancel;

    public required Image ProductIcon { get; init; }
    public required Image PayIcon { get; init; }
    public required Text BuyText { get; init; }
    public required Text TitleText { get; init; }
    public required Text DescriptionText { get; init; }
    public required Text PriceText { get; init; }
    public required Button BuyButton { get; init; }
    public required Button CloseButton { get; init; }
    public required Text TextCardText { get; init; }
    public Node? UpdatePayMethodPanel { get; set; }

    protected override void OnStart()
    {
        ProductIcon.Color = RandomColor();
        PayIcon.Color = RandomColor();
        CloseButton.Clicked.AddListener(OnCloseClick);
        BuyButton.Clicked.AddListener(OnBuyClick);
        ShowCard();
    }

    private static Color RandomColor() => new(Rng.Value, Rng.Value, Rng.Value);

    private void ShowCard() => TextCardText.Value = PurchasingData.GetPayMethod() ? Approving : Declining;

    /// <summary>
    /// Store data that is still missing shows as empty text. This also sets the buy button's
    /// caption, so a custom caption must be set afterwards.
    /// </summary>
    public DebugStorePanel SetProduct(IProduct product)
    {
        TitleText.Value = product.LocalizedTitle ?? "";
        DescriptionText.Value = product.LocalizedDescription ?? "";
        PriceText.Value = product.LocalizedPriceString ?? "";
        return SetBuyButtonText(product.ProductType == ProductType.Subscription ? "Subscribe" : "Buy");
    }

    public DebugStorePanel SetBuyButtonText(string text) => After(() => BuyText.Value = text);

    public DebugStorePanel OnPaid(Action action) => After(() => _paid = action);

    public DebugStorePanel OnFailed(Action action) => After(() => _failed = action);

    public DebugStorePanel OnCancel(Action action) => After(() => _cancel = action);

    /// <summary>
    /// Applies the change at once, despite the name, and returns the panel for chaining. Setting a
    /// callback twice keeps the last one.
    /// </summary>
    private DebugStorePanel After(Action change)
    {
        change();
        return this;
    }

    public void UpdatePayMethod(int method)
    {
        // Stored first, because ShowCard reads the choice back from PurchasingData.
        PurchasingData.SetPayMethod(method);
        ShowCard();
        HideUpdatePayMethodPanel();
    }

    public void ShowUpdatePayMethodPanel() => UpdatePayMethodPanel?.SetActive(true);

    public void HideUpdatePayMethodPanel() => UpdatePayMethodPanel?.SetActive(false);

    /// <summary>
    /// The card is read at the click, so a switch made while the sheet is open still counts.
    /// </summary>
    private void OnBuyClick() => Answer(PurchasingData.GetPayMethod() ? _paid : _failed);

    private void OnCloseClick() => Answer(_cancel);

    private void Answer(Action? answer)
    {
        // Exit comes first, so the callback runs after the sheet was told to leave. A callback
        // that was not set is skipped.
        Exit();
        answer?.Invoke();
    }
}
