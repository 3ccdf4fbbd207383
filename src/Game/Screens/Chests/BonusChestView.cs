/*
 * Runs a chest screen from the closed box to the claim button, while subclasses supply the reward
 * animations and call OnOpen and EarnBonusAsync. Rewards and bonuses are read from the route's
 * query as paired lists of items and values. OnOpen runs the command once for the chest itself,
 * and each ad watched to the end runs it again for a bonus. The count of bonuses left links the
 * steps: it selects the bonus list, fills the labels and decides which claim control is shown.
 */
using Vantrel.Game.Ads;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Screens.Chests;

/// <summary>A closed chest that opens into its rewards, to which ads can add two bonuses. The route's command grants them.</summary>
public abstract class BonusChestView : RewardedAdView
{
    private const float BoxEnterTime = 0.3f;
    private const float IdleDelay = 0.61f;
    private const float SwapSeconds = 0.1f;
    private const int Bonuses = 2;

    /// <summary>
    /// Starts at 2 and falls by one per bonus; GetBonusRewards depends on it to tell the first
    /// bonus from the second.
    /// </summary>
    private int _bonusRewardsLeft = Bonuses;
    private Tween? _boxIdleTween;

    /// <summary>Its first run is the opening of the chest, and each further one grants a bonus.</summary>
    public required ScriptableCommand BonusRewardsCommand { get; set; }

    /// <summary>The X, which is there only once the chest is open.</summary>
    public required Group CloseImage { get; set; }

    public required Image ChestImage { get; set; }

    public required Image BoxRadiateLight { get; set; }

    /// <summary>The plain text button that claims the rewards while there are still bonuses to earn.</summary>
    public required Text ClaimText { get; set; }

    public required Group OpenCanvasGroup { get; set; }

    public required Group BonusRewardsCanvasGroup { get; set; }

    public required Text BonusLeftText { get; set; }

    /// <summary>Repeats the number of bonuses left on the layer that is shown while an ad loads.</summary>
    public Text AdBonusLeftText { get; set; } = null!;

    /// <summary>Takes the bonus button's place after the last bonus.</summary>
    public required Node ClaimButton { get; set; }

    protected bool IsOpened { get; private set; }

    /// <summary>
    /// Set by subclasses; once true, EarnBonusAsync starts no further ad.
    /// </summary>
    protected bool IsClaimed { get; set; }

    protected string? ChestName => Route.Params["ChestName"];

    /// <summary>
    /// Names without a case of their own get a suffix, so "MagicRaceChest" becomes
    /// "MagicRaceChest_chest_open".
    /// </summary>
    protected string GetTrackAdScene() => ChestName switch
    {
        "LevelChest" => "level_chest_open",
        "StarChest" => "star_chest_open",
        _ => ChestName + "_chest_open",
    };

    protected (string Item, int Value)[] Rewards => ReadList("Reward");

    /// <summary>
    /// Must be read before the count is lowered: 2 left gives FirstBonus, 1 left gives SecondBonus.
    /// </summary>
    protected (string Item, int Value)[] GetBonusRewards() => ReadList(_bonusRewardsLeft == Bonuses ? "FirstBonus" : "SecondBonus");

    /// <summary>
    /// Pairs entries by position, as in "RewardItem" with "RewardValue"; Zip drops the surplus of
    /// the longer list.
    /// </summary>
    private (string Item, int Value)[] ReadList(string key) =>
        [.. Route.Query.GetStringArray(key + "Item").Zip(Route.Query.GetIntArray(key + "Value"))];

    protected override void OnMock()
    {
        Route.Query.AddStringArray("RewardItem", [ItemNames.Magnet, ItemNames.Agitator, ItemNames.GoldCoins]);
        Route.Query.AddArray("RewardValue", [1, 1, Rng.Int(5, 20)]);
        OnRouteEnterAsync().Detach();
    }

    protected override Tween DoEnterAnimation()
    {
        ClaimButton.SetActive(false);
        ClaimText.Node.SetActive(false);
        CloseImage.Node.SetActive(false);
        BonusRewardsCanvasGroup.Node.SetActive(false);
        ChestImage.Alpha = 0;
        BoxRadiateLight.Alpha = 0;
        BoxRadiateLight.Node.LocalScale = Vector3.Zero;
        // Kept in a field because this loop runs outside the returned sequence and OnOpen has to
        // kill it.
        _boxIdleTween = Animations.DoBoxIdle(ChestImage.Node).Delay(IdleDelay);
        Animations.DoRadiateLight(BoxRadiateLight, enterDuration: 0.2f);
        // Insert places the box at 0.3 seconds from the start, so it doesn't wait for the base
        // animation to end.
        return Tweens.Sequence().Append(base.DoEnterAnimation()).Insert(BoxEnterTime, Animations.DoBoxEnter(ChestImage));
    }

    protected void OnOpen()
    {
        // A second run of the command would count as a bonus, so repeated taps must stop here.
        if (IsOpened)
            return;
        IsOpened = true;
        BonusRewardsCommand.Execute();
        _boxIdleTween?.Kill();
        OpenCanvasGroup.BlocksTaps = false;
        BonusRewardsCanvasGroup.Node.SetActive(true);
        ClaimText.Alpha = 0;
        CloseImage.Node.SetActive(true);
        // The joined tweens start together, and the claim text follows when the longest has ended.
        // Its count is checked only then, so the text stays hidden if both bonuses were earned in
        // the meantime.
        Tweens.Sequence()
            .Append(ChestImage.FadeTo(0, 2 * SwapSeconds))
            .Join(BoxRadiateLight.FadeTo(0, SwapSeconds)).Join(CloseImage.FadeTo(1, SwapSeconds).From(0))
            .Join(OpenCanvasGroup.FadeTo(0, SwapSeconds)).Join(OpenCanvasGroup.Node.ScaleTo(0, SwapSeconds))
            .Join(BonusRewardsCanvasGroup.FadeTo(1, SwapSeconds).From(0)).Join(BonusRewardsCanvasGroup.Node.ScaleTo(1, SwapSeconds))
            .Join(DebutRewards())
            .Append(ClaimText.FadeTo(1, 0.3f).WhenStarted(() => ClaimText.Node.SetActive(_bonusRewardsLeft > 0)))
            .Link(Node);
    }

    protected abstract Tween DebutRewards();

    protected async Task EarnBonusAsync()
    {
        // The count and the claim are checked before the ad starts, and a result other than
        // Complete grants nothing.
        if (_bonusRewardsLeft > 0 && !IsClaimed && await WatchAdAsync(GetTrackAdScene()) == Advertiser.RewardResult.Complete)
            BonusRewards();
    }

    private void BonusRewards()
    {
        BonusRewardsCommand.Execute();
        ShowBonus(GetBonusRewards());
        // Lowered only after the bonus is shown, so the labels read "1 left" after the first and
        // "0 left" after the second.
        BonusLeftText.Value = AdBonusLeftText.Value = $"{--_bonusRewardsLeft} left";
        if (_bonusRewardsLeft > 0)
            return;
        // After the last bonus, the full claim button replaces both the bonus button and the plain
        // text.
        BonusRewardsCanvasGroup.Node.SetActive(false);
        ClaimText.Node.SetActive(false);
        ClaimButton.SetActive(true);
    }

    protected abstract void ShowBonus(IEnumerable<(string Item, int Value)> bonus);
}
