using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Messages;

/// <summary>The items of a merge have met. It carries the place, in the world and on the canvas, and one of the items.</summary>
public sealed record MergeEndMessage(Vector3 Position, Vector3 UIPosition, Entity Entity) : Message<MergeEndMessage>
{
    public static MergeEndMessage CreateInstance(Vector3 position, Vector3 uiPosition, Entity entity) => new(position, uiPosition, entity);
}
