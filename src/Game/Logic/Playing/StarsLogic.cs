/*
 * Listens for merges only if the game has a stars component, and sends the screen the total
 * together with what the merge earned.
 */
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Playing;

/// <summary>Tells the screen of the level's stars after each merge, and of the place from which they are to fly.</summary>
public sealed class StarsLogic : GameLogic, IGameReset
{
    private IStars? _stars;

    protected override void Join(IGame game)
    {
        if ((_stars = game.GetComponent<IStars>()) is not null)
            SubscribeMergeEnd(game, _stars);
    }

    /// <summary>
    /// Arguments are evaluated from left to right, so the total sent is the one from before
    /// EndMerge runs.
    /// </summary>
    private static void SubscribeMergeEnd(IGame game, IStars stars) =>
        game.On<MergeEndMessage>(merge => PublishStars(stars.Stars.Value, stars.EndMerge(), merge.UIPosition));

    private static void PublishStars(int stars, int earned, Vector3 startPosition) =>
        new GameUI.AddStars(stars, earned, startPosition).Publish();

    /// <summary>
    /// Sends zeros without reading the component, so it also works when there is none.
    /// </summary>
    public void OnReset() => PublishStars(0, 0, Vector3.Zero);

    public override void OnRelease()
    {
        (_stars as IGameComponent)?.OnRelease();
        _stars = null;
        base.OnRelease();
    }
}
