using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Logic.Registers;

/// <summary>Registers another logic when its switch is on at the first registration.</summary>
public sealed class ABScriptableRegister : ScriptableRegister
{
    public required BoolReactiveChannel Condition { get; set; }

    public required ScriptableLogic TestScriptableLogic { get; set; }

    protected override ScriptableLogic ChooseLogic() => Condition.Value ? TestScriptableLogic : ScriptableLogic;
}
