/*
 * Holds what an InputLogic needs and builds one on request; CreateLogic only hides the concrete
 * type.
 */
using Vantrel.Game.Core.Anchors;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Registers;

namespace Vantrel.Game.Logic.Tapping;

public sealed class ScriptableInputLogic : ScriptableLogic
{
    public required InputChannel InputChannel { get; set; }

    public required CameraAnchor MainCameraAnchor { get; set; }

    /// <summary>
    /// Handed over at creation, so a later assignment does not reach a logic already made.
    /// </summary>
    public GameInteractionObserver? GameInteractionObserver { get; set; }

    public override ILogic CreateLogic() => CreateInputLogic();

    public InputLogic CreateInputLogic() => new(InputChannel, MainCameraAnchor) { GameInteractionObserver = GameInteractionObserver };
}
