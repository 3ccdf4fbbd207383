using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Entry.PlayButtons;

/// <summary>Takes the entry timeline's signal for the play button.</summary>
public sealed class PlayButtonEnterController : SingleScopeController<IPlayButtonEnterInteractor>
{
    public void Play() => Requester.Enter();
}
