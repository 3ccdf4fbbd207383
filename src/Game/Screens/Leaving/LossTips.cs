using Vantrel.Game.Core.State;
using Vantrel.Game.Lives;

namespace Vantrel.Game.Screens.Leaving;

/// <summary>The tips that hold a player back from giving a level up: first the wizard hat, then the stars and the life.</summary>
public sealed class LossTips
{
    /// <summary>The steps, as analytics events name them.</summary>
    public const string HatStep = "hat", StarStep = "star";

    public required Node LostHatTip { get; init; }

    /// <summary>Holds the star tip and the life tip.</summary>
    public required Node LostScoreTip { get; init; }

    public required Node LostStarTip { get; init; }

    public required Node LostPowerTip { get; init; }

    public required Text StarsAmountText { get; init; }

    /// <summary>The tip that is showing; null before the first.</summary>
    public string? Step { get; private set; }

    public int Stars { get; set => StarsAmountText.Value = $"{field = value}"; }

    private static bool NeedShowHatTip => ReactStore.Store.Instance.Player.WizardLevel > 0;

    /// <summary>
    /// Whether there is a loss that the player has not been told of. The lives are checked last, because that check
    /// has a side effect: while lives are unlimited, it makes this level's retries free.
    /// </summary>
    public bool NeedRetain() =>
        Step != StarStep && (Stars > 0 || (Step is null && NeedShowHatTip) || PowerManager.Instance.ShouldCostPower());

    /// <summary>Shows the first tip, or slides from the hat to the second.</summary>
    public void ShowLoseTips()
    {
        if (Step is null)
            ShowLoseTip();
        else if (Step == HatStep)
            ShowStartTipFromHat();
    }

    public void ShowLoseTip()
    {
        if (NeedShowHatTip)
            ShowHatTip();
        else
            ShowStarTip();
    }

    private void ShowHatTip()
    {
        LostHatTip.SetActive(true);
        Step = HatStep;
    }

    private void ShowStarTip()
    {
        LostStarTip.SetActive(Stars > 0);
        LostPowerTip.SetActive(PowerManager.Instance.ShouldCostPower());
        LostScoreTip.SetActive(true);
        Step = StarStep;
    }

    private void ShowStartTipFromHat()
    {
        ShowStarTip();
        LostHatTip.GetBelow<Particles>()?.Node.SetActive(false);
        SwitchTip(LostHatTip, LostScoreTip);
    }

    /// <summary>The old tip takes a run-up and leaves to the left, while the new one comes in from the right.</summary>
    public static void SwitchTip(Node oldTip, Node newTip)
    {
        newTip.LocalPosition = newTip.LocalPosition with { X = 770 };
        Tweens.Sequence()
            .Append(oldTip.LocalMoveXTo(40, 0.17f))
            .Append(oldTip.LocalMoveXTo(-790, 0.25f)).Join(newTip.LocalMoveXTo(-20, 0.25f))
            .AppendCallback(() => oldTip.SetActive(false))
            .Append(newTip.LocalMoveXTo(0, 0.16f))
            .Unscaled().Link(newTip);
    }
}
