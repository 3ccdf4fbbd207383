/*
 * Hands the properties of two channels to a SwitchOnNextGame, which copies the value of Source
 * into Trigger whenever a game is built.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Registers;

namespace Vantrel.Game.Logic.Preparing;

public sealed class ScriptableSwitchOnNextGame : ScriptableLogic
{
    public required BoolReactiveChannel Source { get; set; }

    public required BoolReactiveChannel Trigger { get; set; }

    public override ILogic CreateLogic() => new SwitchOnNextGame(Source.ReactiveProperty, Trigger.ReactiveProperty);
}
