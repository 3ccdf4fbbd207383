using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Listening;

/// <summary>Tells the scene where the items of a merge have met.</summary>
public sealed class MergeEndListener : MessageListener<MergeEndMessage>
{
    public GameEvent<Vector3> OnMergeEnd { get; } = new();
    public GameEvent<Vector3> OnMergeEndUI { get; } = new();

    protected override void OnMessage(MergeEndMessage message)
    {
        OnMergeEnd.Invoke(message.Position);
        OnMergeEndUI.Invoke(message.UIPosition);
    }
}
