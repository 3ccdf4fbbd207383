using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Entry.PlayButtons;

/// <summary>Plays the play button's entry, once in a visit.</summary>
public sealed class PlayButtonEnterView : UIView<PlayButtonEnterPresentation>
{
    public required TimelinePlayer PlayableDirector { get; set; }

    protected override IDisposable OnSubscribe(PlayButtonEnterPresentation presentation) =>
        presentation.Play.WhenSet(PlayableDirector.Play);
}
