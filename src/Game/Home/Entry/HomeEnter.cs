/*
 * Carries the start signal from the controller through interactor and presenter to the reactive
 * flag IsPlaying, on which the view plays the entry timeline. The presenter and the view meet only
 * in the presentation, so both have to get the same instance. The flag is set and not reset here,
 * so a new entry needs a new presentation.
 */
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Entry;

/// <summary>At every visit the home screen's parts come in on a timeline.</summary>
public sealed class HomeEnterController : SingleScopeController<IHomeEnterInteractor>
{
    protected override void OnStart() => Requester.Enter();
}

public interface IHomeEnterInteractor
{
    void Enter();
}

public sealed class HomeEnterInteractor(IHomeEnterPresenter presenter) : IHomeEnterInteractor
{
    public void Enter() => presenter.OnEnter();
}

public interface IHomeEnterPresenter
{
    void OnEnter();
}

public sealed class HomeEnterPresenter(HomeEnterPresentation presentation) : IHomeEnterPresenter
{
    public void OnEnter() => presentation.IsPlaying.Value = true;
}

public sealed class HomeEnterPresentation : IDisposable
{
    public Value<bool> IsPlaying { get; } = new();

    public void Dispose() => IsPlaying.Dispose();
}

public sealed class HomeEnterView : UIView<HomeEnterPresentation>
{
    public required TimelinePlayer PlayableDirector { get; set; }

    public required Timeline PlayableAsset { get; set; }

    public required PlayableDirectorBindingProvider TimelineBindingProvider { get; set; }

    protected override IDisposable OnSubscribe(HomeEnterPresentation presentation) => presentation.IsPlaying.WhenSet(() =>
    {
        // Has to come before Play, or the timeline would start without the bindings provided here.
        TimelineBindingProvider.Provide(PlayableDirector);
        PlayableDirector.Play(PlayableAsset);
    });
}
