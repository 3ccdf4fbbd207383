using R3;
using Vantrel.Game.Logic.Phases;

namespace Vantrel.Game.Logic.Registers;

/// <summary>The logics that a scene takes from settings, in their order, and the conditions that switch them.</summary>
public sealed class ScriptableLogicManager : SettingsAsset
{
    public IReadOnlyList<ScriptableRegister> Registers { get; set; } = [];

    public IReadOnlyList<ScriptableCondition> Conditions { get; set; } = [];

    public IDisposable SubscribeCondition() => new CompositeDisposable(Conditions.Select(condition => condition.SubscribeCondition()));

    public void Register(ILogicRegister register)
    {
        foreach (var entry in Registers)
            entry.RegisterLogic(register);
    }
}
