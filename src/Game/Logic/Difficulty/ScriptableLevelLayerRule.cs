/*
 * Lets a settings asset make the rule for a layer logic.
 */
namespace Vantrel.Game.Logic.Difficulty;

public abstract class ScriptableLevelLayerRule : SettingsAsset
{
    public abstract ILevelLayerRule CreateRule();
}
