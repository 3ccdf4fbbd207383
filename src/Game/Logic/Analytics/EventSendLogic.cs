using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Analytics;

/// <summary>Sets up the reporting of inserts into the slot bar for each new game. It ends when that game is disposed.</summary>
public sealed class EventSendLogic : IGameNext
{
    public bool Enable { get; set; } = true;

    public void OnNext(IGame game) => game.AddDisposable(new FillInBoxVisitor(game).EventHandler());
}
