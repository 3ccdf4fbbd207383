/*
 * Resolves a pattern's address to a sprite and publishes it, like the play flag, through the
 * presentation that the view observes.
 */
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Backdrops.FlowIcons;

public sealed class FlowIconsPresenter(FlowIconsPresentation presentation, IAssetsResolver assetsResolver)
    : IFlowIconsPresenter, IDisposable
{
    /// <summary>
    /// Owns the resolved asset, which is let go when the presenter is disposed.
    /// </summary>
    private readonly SerialSlot _asset = new();

    public void SetIcons(string uri) => presentation.Sprite.Value = assetsResolver.Resolve<Sprite>(uri).AddTo(_asset).Instance;

    public void Play() => presentation.Play.Value = true;

    public void Dispose() => _asset.Dispose();
}
