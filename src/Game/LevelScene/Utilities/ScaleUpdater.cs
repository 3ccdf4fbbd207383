using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.LevelScene.Utilities;

/// <summary>Keeps its node at the scale of a shared factor. Nothing in the game uses it.</summary>
public sealed class ScaleUpdater : Component
{
    public required FloatReference FloatReference { get; set; }

    protected override void OnUpdate()
    {
        var scale = new Vector3(FloatReference.Value);
        if (Node.LocalScale != scale)
            Node.LocalScale = scale;
    }
}
