using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Analytics;

/// <summary>Has the inserts of each play reported, for as long as that play lives.</summary>
public sealed class EventSendLogic : IGameNext
{
    public bool Enable { get; set; } = true;

    public void OnNext(IGame game) => game.AddDisposable(new FillInBoxVisitor(game).EventHandler());
}
