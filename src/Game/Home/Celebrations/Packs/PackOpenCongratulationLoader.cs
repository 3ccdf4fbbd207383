/*
 * Loads and releases what the pack's opening shows. An optional scene is loaded ahead of the
 * base's own load, and is released both after the step stops and on disposal.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Packs;

/// <summary>Empties the pack bar, and loads the pack's template together with the scene that holds its models.</summary>
public sealed class PackOpenCongratulationLoader(PackOpenCongratulationProvision provision)
    : CongratulationLoader<PackOpenCongratulationProvision>(provision), IPackOpenCongratulationLoader
{
    private Scene? _scene;

    protected override void OnLoad()
    {
        Provision.ProgressBar?.Progress = 0;
        if (Provision.SceneReference is { } stage)
            _scene = LoadScene(stage);
        base.OnLoad();
    }

    protected override void Bind(Node instance) =>
        ProvideTimelineBinding(instance.Find("Timeline/Collect"), Provision.TimelineBindingProvider);

    public override void UnloadAfterStop()
    {
        base.UnloadAfterStop();
        ReleaseScene();
    }

    protected override void OnDispose() => ReleaseScene();

    /// <summary>
    /// Both unloading and disposal come here. Clearing the field means that a second call passes
    /// null and not a scene that was already unloaded.
    /// </summary>
    private void ReleaseScene()
    {
        Scenes.Unload(_scene);
        _scene = null;
    }
}
