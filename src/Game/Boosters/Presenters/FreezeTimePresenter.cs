/*
 * Picks a frost effect when enabled, hands it the scene's cameras and parent, and plays it for
 * each message.
 */
using Vantrel.Game.Boosters.Messages;
using Vantrel.Game.Boosters.Visuals;

namespace Vantrel.Game.Boosters.Presenters;

/// <summary>Shows the frost.</summary>
public sealed class FreezeTimePresenter : VisualEffectPresenter<FreezeTimeEffectMessage>
{
    private FreezeTimeEffect _effect = null!;

    public required FreezeTimeEffectLoading FreezeTimeEffectLoading { get; set; }
    public required Camera BaseCamera { get; set; }
    public required Camera TopCamera { get; set; }
    public Node? Parent { get; set; }

    protected override void OnEnable()
    {
        // The choice is kept until the next enabling, and Display depends on it having been made.
        // The cameras and parent are copied here too, so changing these properties later does not
        // reach the effect.
        _effect = FreezeTimeEffectLoading.FreezeTimeEffect;
        _effect.BaseCamera = BaseCamera;
        _effect.TopCamera = TopCamera;
        _effect.Parent = Parent;
    }

    protected override Task Display(FreezeTimeEffectMessage message) => _effect.Display(message.StartPosition, CancellationToken);
}
