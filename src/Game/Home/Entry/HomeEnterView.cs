/*
 * Waits for the presentation's IsPlaying flag to be set, then prepares the director's bindings and
 * plays the timeline asset.
 */
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Entry;

/// <summary>Plays the timeline on which the home screen's parts come in.</summary>
public sealed class HomeEnterView : UIView<HomeEnterPresentation>
{
    public required TimelinePlayer PlayableDirector { get; set; }

    public required Timeline PlayableAsset { get; set; }

    public required PlayableDirectorBindingProvider TimelineBindingProvider { get; set; }

    protected override IDisposable OnSubscribe(HomeEnterPresentation presentation) => presentation.IsPlaying.WhenSet(() =>
    {
        // Comes before Play, so that the bindings are in place when the timeline starts.
        TimelineBindingProvider.Provide(PlayableDirector);
        PlayableDirector.Play(PlayableAsset);
    });
}
