using Vantrel.Game.Logic.Phases;

namespace Vantrel.Game.Logic.Registers;

/// <summary>The settings from which a logic is made.</summary>
public abstract class ScriptableLogic : SettingsAsset
{
    /// <summary>Null when something that the logic needs is missing.</summary>
    public abstract ILogic? CreateLogic();
}
