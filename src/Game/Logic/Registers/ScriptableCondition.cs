namespace Vantrel.Game.Logic.Registers;

/// <summary>Works out a switch from other channels, for as long as it is subscribed.</summary>
public abstract class ScriptableCondition : SettingsAsset
{
    public abstract IDisposable SubscribeCondition();
}
