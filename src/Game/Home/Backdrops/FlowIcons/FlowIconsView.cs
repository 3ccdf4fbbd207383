/*
 * Copies the presentation's sprite into the image and its play flag into a field, which each
 * update reads to decide whether to move the offset on.
 */
using R3;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Backdrops.FlowIcons;

/// <summary>Shows the chosen pattern, and lets it drift while it plays.</summary>
public sealed class FlowIconsView : UIView<FlowIconsPresentation>
{
    private bool _play;

    public required TiledImage Icons { get; set; }

    protected override IDisposable OnSubscribe(FlowIconsPresentation presentation) => Disposable.Combine(
        presentation.Sprite.Subscribe(sprite =>
        {
            Icons.Sprite = sprite;
            // Without a sprite the image is switched off.
            Icons.Enabled = sprite != null;
        }),
        presentation.Play.Subscribe(play => _play = play));

    protected override void OnUpdate()
    {
        // While stopped the offset is kept, so a later start goes on from there.
        if (_play)
            Icons.OffsetTime += Clock.Delta;
    }
}
