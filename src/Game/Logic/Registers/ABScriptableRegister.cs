using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Logic.Registers;

/// <summary>Registers the test logic in place of the usual one if the condition is on. The first registration decides for good.</summary>
public sealed class ABScriptableRegister : ScriptableRegister
{
    public required BoolReactiveChannel Condition { get; set; }

    public required ScriptableLogic TestScriptableLogic { get; set; }

    protected override ScriptableLogic ChooseLogic() => Condition.Value ? TestScriptableLogic : ScriptableLogic;
}
