/*
 * Shows what the jar holds, sells its breaking and plays the reveal. OnCreate sets the view up
 * from PigBankManager, and BreakNow writes the jar's amount into the bundle before it starts the
 * purchase. OnPurchaseEnd then empties the jar and either plays the break or, if the dialog has
 * gone, announces the change at once. Claim closes the dialog through the router or by destroying
 * its node. _isClosed and IsBroken link the purchase and the closing, which may come in either
 * order.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Session;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Events.PiggyBank;

/// <summary>
/// The piggy bank's dialog, in which the player can pay to break the jar.
/// The home screen routes to it; a celebration shows it without a router.
/// </summary>
public sealed class PigBankBroker : BaseView
{
    private const float FillSeconds = 0.24f;
    private const float BurstSeconds = 0.416f;
    private const float ClaimDelay = 0.17f;

    /// <summary>
    /// Set by Claim, so that a purchase that ends later knows the dialog was left, even if its view
    /// still exists.
    /// </summary>
    private bool _isClosed;

    /// <summary>A bundle with a line of gold, whose amount is replaced by what the jar holds.</summary>
    public required string PigBankBundleId { get; set; }

    /// <summary>All that is seen before the break.</summary>
    public required Node Root { get; set; }

    public required Button BrokenButton { get; set; }

    public required Image BrokenButtonImage { get; set; }

    public required Text BreakText { get; set; }

    public required Sprite NormalSprite { get; set; }

    public required Sprite GraySprite { get; set; }

    public required TextStyle NormalOutLine { get; set; }

    public required TextStyle GrayOutLine { get; set; }

    /// <summary>The texts that show the price.</summary>
    public required IReadOnlyList<Text> Indicators { get; set; }

    public required Slider Slider { get; set; }

    public required Text PigBankBrokenValue { get; set; }

    public required Node Congratulation { get; set; }

    public required Node GoodItem { get; set; }

    public required Node ClaimButton { get; set; }

    public bool IsBroken { get; private set; }

    private static PigBankManager Jar => PigBankManager.Default;

    private Bundle? Bundle => BundleManager.Default.GetBundle(PigBankBundleId);

    protected override void OnCreate()
    {
        ResetPigBank();
        // The button, its picture and its text style follow the same rule: the jar must hold at
        // least 200 coins.
        BrokenButton.Enabled = Jar.Breakable;
        BrokenButtonImage.Sprite = Jar.Breakable ? NormalSprite : GraySprite;
        BreakText.Style = Jar.Breakable ? NormalOutLine : GrayOutLine;
        // Without the bundle there is no price, so the amount is left unset and the showing is
        // neither counted nor reported.
        if (Bundle is not { } bundle)
            return;

        foreach (var indicator in Indicators)
            indicator.Value = bundle.LocalizedPrice;
        PigBankBrokenValue.Value = Jar.Progress.ToString();
        Jar.OnPigBankShow();
        Log.Info($"Now PigBank progress=>{Jar.Progress}");
    }

    public void ResetPigBank()
    {
        Root.SetActive(true);
        GoodItem.SetActive(false);
        ClaimButton.SetActive(false);
        Congratulation.SetActive(false);
    }

    protected override void OnStart() => Slider.ValueTo(Jar.Progress, FillSeconds);

    public void BreakNow()
    {
        // The property looks the bundle up on each read; the local makes sure that the one checked
        // is the one bought.
        var bundle = Bundle;
        if (bundle?.Products.FirstOrDefault(goods => goods.Things == Things.Gold) is not { } gold)
        {
            Logger.LogError($"The piggy bank cannot be broken: the catalogue needs a bundle \"{PigBankBundleId}\" with a line of gold.");
            return;
        }

        // Stays off until the purchase fails, so a second press cannot start another one
        // meanwhile.
        BrokenButton.Interactable = false;
        // Has to happen before the purchase and before Broken empties the jar: with 250 coins the
        // line of gold becomes 250, and afterwards Progress is 0.
        gold.UpdateAmount(Jar.Progress);
        PurchaseClient.StartPurchase(Store.Player.MainLevel.Value, "piggy_bank_pv", bundle, OnPurchaseEnd);
    }

    private void OnPurchaseEnd(bool success)
    {
        if (!success)
        {
            BrokenButton.Interactable = true;
            return;
        }

        Jar.Broken();
        IsBroken = true;
        // A Claim made before the purchase ended saw IsBroken as false and announced nothing, so
        // the message is sent here. If the dialog is still open, Claim sends it on closing.
        if (_isClosed || !this.Alive())
            PigBankUpdateMessage.CreateInstance().Publish();
        else
            PlayBreak().Detach();
    }

    /// <summary>
    /// The item appears after 0.416 seconds and the claim button 0.17 later, at 0.586. Both waits
    /// take the view's Token.
    /// </summary>
    private async Task PlayBreak()
    {
        Root.SetActive(false);
        Congratulation.SetActive(true);
        await Wait.Seconds(BurstSeconds, Token);
        GoodItem.SetActive(true);
        await Wait.Seconds(ClaimDelay, Token);
        ClaimButton.SetActive(true);
    }

    /// <summary>Closes the dialog, broken or not.</summary>
    public void Claim()
    {
        Sounder.Play("Boo");
        _isClosed = true;
        if (HasRouter)
        {
            Router.Back();
        }
        else
        {
            Node.Destroy();
            // Tells listeners of the closing, which on the other branch is left to the router.
            PigBankCloseMessage.CreateInstance().Publish();
        }

        if (IsBroken)
            PigBankUpdateMessage.CreateInstance().Publish();
    }
}
