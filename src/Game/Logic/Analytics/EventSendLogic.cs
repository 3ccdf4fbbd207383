using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Logic.Analytics;

/// <summary>Reports every insert into the slot bar during the first levels: as a match, or as how full the bar now is.</summary>
public sealed class EventSendLogic : IGameNext
{
    public bool Enable { get; set; } = true;

    public void OnNext(IGame game) => game.AddDisposable(new FillInBoxVisitor(game).EventHandler());
}

internal sealed class FillInBoxVisitor(IGame game)
{
    public IDisposable EventHandler() => Broker.Default.Subscribe<InsertForTrack>(SendEvent);

    private void SendEvent(InsertForTrack insert)
    {
        var levelId = game.Level.Identifier;
        if (levelId > Tracker.LastDetailedLevel)
            return;
        var counts = insert.Snapshot.CountBy(item => item.Identifier).Select(kind => kind.Value).ToArray();
        if (counts.All(count => count <= 2))
        {
            var pairs = counts.Count(count => count > 1);
            Tracker.SendEvent(
                "fill_in_box", ("level_id", levelId), ("current_box_num", insert.Snapshot.Count), ("current_pair_num", pairs));
        }
        else if (insert.Entity is not IMagicEntity { MagicName: MagicNames.Lightning or MagicNames.Fire })
        {
            // Lightning and fire are left out: they report their own match together with the sets that they remove.
            Tracker.SendMatchSuccessEvent(levelId, 1);
        }
    }
}
