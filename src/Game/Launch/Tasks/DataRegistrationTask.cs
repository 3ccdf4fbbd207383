using Vantrel.Game.Core;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>An asset whose actions put another data table in the usual one's place.</summary>
public abstract class DataRegistrationTask : SettingsAsset
{
    /// <summary>Loads the table and registers it. If it is already loading, the call that started the load will register it.</summary>
    protected static async Task RegisterAsync<T>(AssetRef<T> reference) where T : class
    {
        if (reference.State != LoadState.Running)
            Database.Register(await reference.GetAsync());
    }
}
