using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Flows.Anchoring;

namespace Vantrel.Game.Home.Backdrops;

/// <summary>Loads the active scene's background when it starts.</summary>
public sealed class BackgroundLoadController : SingleScopeController<IBackgroundLoadInteractor>
{
    /// <summary>The loader looks this node up by its path, so no other node may have the same path.</summary>
    public required Node BackgroundParent { get; set; }

    protected override void OnStart() => GetRequester().Load(new TransformAnchor(BackgroundParent), Scenes.Active.Name);
}
