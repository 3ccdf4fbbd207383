using Vantrel.Game.Core;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>An asset whose actions put another data table in the usual one's place.</summary>
public abstract class DataRegistrationTask : SettingsAsset
{
    /// <summary>A table that is still loading is left to whoever asked for it first.</summary>
    protected static async Task RegisterAsync<T>(AssetRef<T> reference) where T : class
    {
        if (reference.State != LoadState.Running)
            Database.Register(await reference.GetAsync());
    }
}
