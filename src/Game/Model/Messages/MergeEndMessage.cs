using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Messages;

/// <summary>The items of a merge have met: where in the world, where on the canvas, and one of them.</summary>
public sealed record MergeEndMessage(Vector3 Position, Vector3 UIPosition, Entity Entity) : Message<MergeEndMessage>
{
    public static MergeEndMessage CreateInstance(Vector3 position, Vector3 uiPosition, Entity entity) => new(position, uiPosition, entity);
}
