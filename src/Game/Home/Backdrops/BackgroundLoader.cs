using Vantrel.Game.Home.Flows.Anchoring;
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Backdrops;

/// <summary>Puts a background below an anchor, where it stays until its scene ends.</summary>
public sealed class BackgroundLoader(IAssetsResolver assetsResolver) : IBackgroundLoader, IDisposable
{
    private readonly SerialSlot _asset = new();

    public void Load(IAnchor anchor, string uri) =>
        assetsResolver.Resolve<Template>(uri).AddTo(_asset).Instance.Instantiate(anchor.ToTransform());

    public void Dispose() => _asset.Dispose();
}
