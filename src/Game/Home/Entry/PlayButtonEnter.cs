using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Entry;

/// <summary>
/// The entry timeline signals here, and the play button calls for attention, once in a visit, unless a celebration is about to play.
/// </summary>
public sealed class PlayButtonEnterController : SingleScopeController<IPlayButtonEnterInteractor>
{
    public void Play() => Requester.Enter();
}

public interface IPlayButtonEnterInteractor
{
    void Enter();
}

public sealed class PlayButtonEnterInteractor(IPlayButtonEnterGateway gateway, IPlayButtonEnterPresenter presenter)
    : IPlayButtonEnterInteractor
{
    public void Enter()
    {
        if (gateway.GetCondition().NeedPlay)
            presenter.Play();
    }
}

/// <summary>Whether the button may call for attention on this visit.</summary>
public sealed class Condition
{
    public bool NeedPlay { get; set; } = true;
}

public interface IPlayButtonEnterGateway
{
    Condition GetCondition();

    void SaveCondition(Condition condition);
}

public sealed class PlayButtonEnterGateway : IPlayButtonEnterGateway
{
    private Condition _condition = new();

    public Condition GetCondition() => _condition;

    public void SaveCondition(Condition condition) => _condition = condition;
}

public interface IPlayButtonCongratulationInteractor
{
    void Disable();
}

/// <summary>A celebration that is about to play uses this to keep the button still.</summary>
public sealed class PlayButtonCongratulationInteractor(IPlayButtonEnterGateway gateway) : IPlayButtonCongratulationInteractor
{
    public void Disable()
    {
        var condition = gateway.GetCondition();
        condition.NeedPlay = false;
        gateway.SaveCondition(condition);
    }
}

public interface IPlayButtonEnterPresenter
{
    void Play();
}

public sealed class PlayButtonEnterPresenter(PlayButtonEnterPresentation presentation) : IPlayButtonEnterPresenter
{
    public void Play() => presentation.Play.Value = true;
}

public sealed class PlayButtonEnterPresentation : IDisposable
{
    public Value<bool> Play { get; } = new();

    public void Dispose() => Play.Dispose();
}

public sealed class PlayButtonEnterView : UIView<PlayButtonEnterPresentation>
{
    public required TimelinePlayer PlayableDirector { get; set; }

    protected override IDisposable OnSubscribe(PlayButtonEnterPresentation presentation) =>
        presentation.Play.WhenSet(PlayableDirector.Play);
}
