/*
 * Only the count and the ring follow the presentation; the other nodes are put into the same state
 * at each update.
 */
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.ChestEntrances;

/// <summary>A chest's entrance. Chests open in the celebrations, so it never offers a claim.</summary>
public sealed class CollectChestView : ObserverView<CollectChestPresentation>
{
    public required ProgressBar ProgressBar { get; init; }

    public required Text CountText { get; init; }

    public required Node Title { get; init; }

    public required Node ClaimButton { get; init; }

    public required Node CornerMark { get; init; }

    public required StatePlayer StateAnimator { get; init; }

    protected override void OnPresentationNext(CollectChestPresentation presentation)
    {
        // Written at zero too, so an entrance without a ready chest shows "0".
        CountText.Value = presentation.Count;
        ProgressBar.Progress = presentation.Progress;
        // The title stays on and the claim button off even when IsReady is true: ShowTitle and
        // ShowClaim are not read here.
        Title.SetActive(true);
        ClaimButton.SetActive(false);
        CornerMark.SetActive(false);
        StateAnimator.SetBool("Idle", false);
    }
}
