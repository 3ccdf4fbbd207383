using Vantrel.Game.Logic.Phases;

namespace Vantrel.Game.Logic.Registers;

/// <summary>
/// Brings one logic into a scene. The logic is made once and lives on from scene to scene,
/// so it sets up each play in its phases and never in its constructor.
/// </summary>
public class ScriptableRegister : SettingsAsset
{
    public required ScriptableLogic ScriptableLogic { get; set; }

    public ILogic? Logic { get; private set; }

    public virtual void RegisterLogic(ILogicRegister register) => register.RegisterLogic(Logic ??= ChooseLogic().CreateLogic());

    protected virtual ScriptableLogic ChooseLogic() => ScriptableLogic;
}
