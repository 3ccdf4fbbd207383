namespace Vantrel.Game.Home.Transitions;

/// <summary>Opens the cover when a scene is entered and closes it when the scene is left.</summary>
public sealed class TransitionInteractor(ITransitionGateway gateway, ITransitionPresenter presenter) : ITransitionInteractor
{
    public bool IsEntered { get; private set; }

    public bool IsExited { get; private set; }

    public void Enter()
    {
        // Entering after an exit means that the next scene failed to load. The cover was seen closing, so it must be seen opening.
        var skips = !IsExited && gateway.GetSceneTransition().NeedSkipEnter(gateway.GetNeedSkipEnterScenes());
        IsEntered = true;
        if (skips)
            presenter.JumpToEntered();
        else
            presenter.TransitionToEntered();
    }

    public void Exit()
    {
        if (!IsEntered)
            throw new InvalidOperationException("Can not exit before enter");

        IsEntered = false;
        IsExited = true;
        presenter.TransitionToExited();
    }
}
