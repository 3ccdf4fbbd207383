/*
 * Builds the screen that presents the chest and rewards for one finishing place. Build draws the
 * parts, gives them to a MagicRaceReward view and then attaches the view's handlers. AddRewards
 * lays out one slot per reward, and AddWaysOut finishes the claim and close buttons last, because
 * their place among their siblings depends on the ad layers being there.
 */
using Vantrel.Game.Core.Widgets.Boosters;
using Vantrel.Game.Events.Race.Screens;
using Vantrel.Game.Model.Race;

namespace Vantrel.Content.Views.Events;

/// <summary>The prize of one place: a chest before rays, which opens into its rewards.</summary>
internal static class RaceRewardScreen
{
    private const float RewardY = 860;
    private const int PerRow = 3;

    private static readonly string[] _titles = ["1st place!", "2nd place!", "3rd place!"];

    /// <summary>
    /// The rank counts from 1 and must be 1 to 3, since it indexes both the titles and
    /// RaceLanes.Chests; any other value throws.
    /// </summary>
    public static void Build(Node root, int rank)
    {
        root.AsScreen().Night();
        var panel = root.Overlay("Panel");
        panel.Halo(540, RewardY, 700, 700, Tone.Pink.Bottom.WithAlpha(0.4f), 130);
        var rays = panel.Rays(540, RewardY, 1200, degreesPerSecond: 0).Tinted(Tone.Violet.Top);
        panel.Ribbon(_titles[rank - 1], 540, 350, height: 168);
        // Open, Bonus and the Claim button below share the spot (540, 1420). The view receives a
        // handle to each and has to choose between them.
        var open = panel.Button("Open", 540, 1420, Tone.Green, 600, 186);
        var bonus = panel.Button("Bonus", 540, 1420, Tone.Gold, 680, 186).WithPrice("Video", "2 left");
        var view = root.Add(new MagicRaceReward
        {
            Panel = panel,
            BonusRewardsCommand = EventViews.RaceBonus,
            BoxRadiateLight = rays,
            ChestImage = panel.Picture(RaceLanes.Chests[rank - 1], 540, RewardY, 600),
            RewardItems = AddRewards(panel, MagicRaceRewards.GetRewards(rank).Count),
            OpenCanvasGroup = open.Node.Add(new Group()),
            BonusRewardsCanvasGroup = bonus.Node.Add(new Group()),
            BonusLeftText = bonus.Price,
            ClaimText = panel.Title("Claim", 540, 1620, 64).Named("ClaimText").Within(400),
            ClaimButton = panel.Button("Claim", 540, 1420, Tone.Green, 600, 186).Node,
            CloseImage = panel.CloseButton(968, 150).Node.Add(new Group()),
        });
        open.OnClick(view.OnOpenClick);
        bonus.OnClick(view.OnBonusRewardsClick);
        AddWaysOut(view);
    }

    /// <summary>Wires the buttons that leave the screen, and moves them above the layer that covers it while an ad loads.</summary>
    private static void AddWaysOut(MagicRaceReward view)
    {
        // Must come first: the calls below move their buttons to the end of the sibling order, and
        // layers added afterwards would land on top of them again. The close button is moved last
        // and ends up topmost.
        view.AddBonusAdLayers();
        view.ClaimText.Rect.SetHeight(120);
        view.ClaimText.Node.Add(new Button()).Costly().OnClick(view.OnClaimClick).Node.SetAsLastSibling();
        view.ClaimButton.Require<Button>().OnClick(view.OnClaimClick).Node.SetAsLastSibling();
        view.CloseImage.Node.Require<Button>().OnClick(view.OnCloseClick).Node.SetAsLastSibling();
    }

    /// <summary>
    /// Lays the slots out in rows of three, with each row centred on 540 and the rows centred on
    /// RewardY + 30. Five rewards give x = 240, 540, 840 at y = 713, then x = 390, 690 at y = 1067.
    /// Slots are returned in reading order, and a count of zero gives an empty array. Dividing by
    /// 2f keeps the half steps that whole numbers would lose.
    /// </summary>
    private static RewardItem[] AddRewards(Node panel, int count)
    {
        const float Size = 264;
        var rows = Enumerable.Range(0, count).Chunk(PerRow).ToArray();
        return
        [
            .. rows.SelectMany((row, rowIndex) => row.Select((_, column) =>
                panel.RewardSlot(
                    540 + 300 * (column - (row.Length - 1) / 2f),
                    RewardY + 30 + 354 * (rowIndex - (rows.Length - 1) / 2f),
                    Size))),
        ];
    }
}
