/*
 * Hands the interaction streams and the vibration channel to a new MainGameLogic at every call, so
 * logics made from the same settings share both.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Haptics;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Registers;

namespace Vantrel.Game.Logic.Tapping;

public sealed class ScriptableMainGameLogic : ScriptableLogic
{
    public required ObservableGameInteraction ObservableGameInteraction { get; set; }

    public required OneShotVibrationChannel MainVibration { get; set; }

    public override ILogic CreateLogic() => new MainGameLogic(ObservableGameInteraction, MainVibration);
}
