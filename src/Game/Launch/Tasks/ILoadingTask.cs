namespace Vantrel.Game.Launch.Tasks;

/// <summary>Work done behind the loading screen. It reports from 0 to 1, and 1 when it is done.</summary>
public interface ILoadingTask
{
    Task Execute(IProgress<float> progress);
}

/// <summary>
/// A loading task that the loading scene lists as an asset. Progress is kept by type name, so each needs a type of its own.
/// </summary>
public abstract class ScriptableLoadingTask : SettingsAsset, ILoadingTask
{
    public abstract Task Execute(IProgress<float> progress);
}
