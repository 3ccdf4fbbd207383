/*
 * Wires a chest's entrance to the components that show its progress. AddTo gives the node its own
 * scope, puts a range bar on the ring, and lets one presenter proxy serve both the controller that
 * hears of chest updates and the progress animation.
 */
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Entrances;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Content.Views.Home.Entrances;

/// <summary>A chest's entrance with what keeps its ring up to date.</summary>
internal sealed record ChestRing(EntranceLook Look, FillRangeProgressBar Bar, ProgressAnimationPresenter Presenter)
{
    /// <summary>The entrance gets a scope of its own, or both chests would share one interactor.</summary>
    public static ChestRing AddTo(EntranceLook look, CollectibleType type, ScriptableEvent updated)
    {
        var node = look.Node;
        node.Add(new DependencyScope());
        var bar = look.Ring.Node.Add(new FillRangeProgressBar { ProgressImage = look.Ring });
        var presenter = node.Add(new CollectChestPresenterProxy());
        node.Add(new CollectChestController { Presenter = presenter, CollectibleType = type, ChestUpdateEvent = updated });
        // Reading CornerMark and ClaimButton creates them on first use, both hidden, so the view
        // gets nodes that it can show later.
        node.Add(new CollectChestView
        {
            ProgressBar = bar,
            CountText = look.CornerMark.Text,
            Title = look.Title.Node,
            ClaimButton = look.ClaimButton.Node,
            CornerMark = look.CornerMark.Node,
            StateAnimator = node.Add(new StatePlayer { States = [Idle(look.Icon.Node)] }),
        });
        return new ChestRing(look, bar, node.Add(new ProgressAnimationPresenter { CollectChestPresenter = presenter }));
    }

    /// <summary>
    /// The icon rocks for the first 0.4 seconds and rests for the other 1.2 of each round, as long
    /// as the player's "Idle" flag is set.
    /// </summary>
    private static AnimationState Idle(Node icon) =>
        new(new Timeline("Idle", 1.6f).On(icon).Angle((0, 0), (0.1f, 8), (0.3f, -8), (0.4f, 0)))
        {
            Loops = true,
            When = player => player.GetBool("Idle"),
        };
}
