/*
 * Redraws the bar from PowerManager on start and on each OnUpdate, so the widgets follow the lives
 * without a stored copy. A tap goes to GoMarket, which pushes the purchase dialog if CanRefill
 * holds and otherwise hands over to ShowTips. Clickable switches off both paths and hides the add
 * button.
 */
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Lives;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Screens.Lives;

/// <summary>The lives bar: the count and the time to the next life. A tap offers a refill, or says that none is needed.</summary>
public sealed class PowerBarController : Component
{
    public const float WidthWithButton = 302;

    private const float WidthWithoutButton = 249;
    private const float TipSeconds = 3;

    private readonly SerialSlot _tipTimer = new();

    public required Text PowerAmountText { get; set; }

    public required Text TimingText { get; set; }

    public required Node AddButton { get; set; }

    public required Node FullTip { get; set; }

    /// <summary>Checked while lives are unlimited.</summary>
    public required SwitchImage PowerIcon { get; set; }

    public bool Clickable { get; set; } = true;

    public Rect? BgRectTransform { get; set; }

    private static PowerManager Lives => PowerManager.Instance;

    /// <summary>
    /// Unlimited lives rule out a refill even when the count is below full.
    /// </summary>
    private static bool CanRefill => !Lives.IsFull && !Lives.IsUnlimited;

    protected override void OnStart()
    {
        FullTip.SetActive(false);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        PowerAmountText.Value = Lives.PowerText;
        TimingText.Value = Lives.TimingText;
        PowerIcon.Checked = Lives.IsUnlimited;
        PowerAmountText.Node.SetActive(!Lives.IsUnlimited);
        AddButton.SetActive(Clickable && CanRefill);
        // Reads the button state set just above, so the order matters: 302 wide with the button,
        // 249 without.
        BgRectTransform?.SetWidth(AddButton.ActiveSelf ? WidthWithButton : WidthWithoutButton);
    }

    public void GoMarket()
    {
        if (BundleManager.AdLoading || !Clickable)
            return;

        Sounder.Play("Boo");
        if (CanRefill)
            Router.Current.Push(PowerPurchaseView.Path);
        else
            ShowTips();
    }

    public void ShowTips()
    {
        // Repeats the checks for callers that skip GoMarket; while a refill is possible, the tip
        // would be untrue.
        if (!Clickable || CanRefill)
            return;

        FullTip.SetActive(true);
        _tipTimer.Current = this.After(TipSeconds, () => FullTip.SetActive(false));
    }
}
