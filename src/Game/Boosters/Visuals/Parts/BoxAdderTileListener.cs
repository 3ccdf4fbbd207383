using Vantrel.Game.Boosters.Messages;
using Vantrel.Game.LevelScene.Listening;
using Vantrel.Game.Model.Entities.Roles;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.Boosters.Visuals.Parts;

/// <summary>Sends off the comet when the tile that adds a place has merged.</summary>
public sealed class BoxAdderTileListener : MessageListener<MergeEndMessage>
{
    public required MagicTileEffectMessagePublisher Publisher { get; set; }

    protected override void OnMessage(MergeEndMessage message)
    {
        if (message.Entity is IMagicEntity { MagicName: MagicNames.BoxAdder })
            Publisher.PublishBoxAdder(message.UIPosition);
    }
}
