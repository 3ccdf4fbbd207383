using Vantrel.Game.Core.Messages;
using Vantrel.Game.Logic.Messages;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Playing;

/// <summary>Tells the screen of the level's stars after each merge, and of the place from which they are to fly.</summary>
public sealed class StarsLogic : GameLogic, IGameReset
{
    private IStars? _stars;

    protected override void Join(IGame game)
    {
        if ((_stars = game.GetComponent<IStars>()) is { } stars)
            game.On<MergeEndMessage>(merge => new GameUI.AddStars(stars.Stars.Value, merge.UIPosition).Publish());
    }

    public void OnReset() => new GameUI.AddStars(0, Vector3.Zero).Publish();

    public override void OnRelease()
    {
        (_stars as IGameComponent)?.OnRelease();
        _stars = null;
        base.OnRelease();
    }
}
