using Vantrel.Game.Core.Performance;

namespace Vantrel.Game.Boosters.Opening;

/// <summary>Labels the frames with a booster's page stage from the moment its environment loads.</summary>
public sealed class FrameTimeAnnotationAssetLoader(IAssetLoader assetLoader, IFrameTimeAnnotation frameTimeAnnotation) : IAssetLoader
{
    public PageStage PageStage { get; set; }

    public Task<Node?> InstantiateAsync()
    {
        frameTimeAnnotation.Set(new Annotation(PageStage: PageStage));
        return assetLoader.InstantiateAsync();
    }

    public void ReleaseInstance(Node instance) => assetLoader.ReleaseInstance(instance);
}
