namespace Vantrel.Game.Launch.Tasks;

/// <summary>
/// A loading task that the loading scene lists as an asset. Progress is kept by type name, so each needs a type of its own.
/// </summary>
public abstract class ScriptableLoadingTask : SettingsAsset, ILoadingTask
{
    public abstract Task Execute(IProgress<float> progress);
}
