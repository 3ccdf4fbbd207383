using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>Puts a new player into the group whose difficulty follows their results, and publishes whether this player is in it.</summary>
public sealed class LevelLayerTask : SettingsAsset, ILoadingTask
{
    private const string DefaultLayer = "normal";

    public required BoolVariable Condition { get; set; }

    public required LevelLayerGroupStorage LevelLayerGroupStorage { get; set; }

    public Task Execute(IProgress<float> progress)
    {
        HandleLevelLayer();
        progress.Report(1);
        return Task.CompletedTask;
    }

    private void HandleLevelLayer()
    {
        var group = LevelLayerGroupStorage.Load();
        if (Director.Instance.Store.IsFirstOpen)
        {
            group.Active();
            LevelLayerGroupStorage.Save(group);
        }

        Condition.Value = group.IsActivated;
    }

    /// <summary>Switches the level table to the stored group's layer.</summary>
    public void ChooseLevelLayer()
    {
        var name = LevelLayerGroupStorage.Load().Group is { Length: > 0 } stored ? stored : DefaultLayer;
        Logger.Log($"ChooseLevelLayer {name}");
        Database.Resolve<LevelData>().ChooseLevelLayer(name);
        Tracker.SetUserProperty("u_level_layer2_1", name);
    }
}
