using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Entry;

/// <summary>
/// The cover between two scenes: it opens when a scene is entered and closes when the scene is left. After the loading scene it is
/// open at once.
/// </summary>
public sealed class TransitionController : SingleScopeController<ITransitionInteractor>
{
    protected override void OnStart() => Requester.Enter();

    public void OnSceneLeave() => Requester.Exit();

    /// <summary>The next scene has failed to load, so this one goes on.</summary>
    public void OnSceneStay() => Requester.Enter();
}

public interface ITransitionInteractor
{
    void Enter();

    void Exit();
}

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

public interface ITransitionGateway
{
    SceneTransition GetSceneTransition();

    /// <summary>The scenes after which the cover is open at once.</summary>
    IReadOnlyList<SceneTransition.Scene> GetNeedSkipEnterScenes();
}

/// <summary>The names of the active scene and of the one before it.</summary>
public sealed record SceneTransition(string CurrentScene, string? PreviousScene)
{
    public bool NeedSkipEnter(IEnumerable<Scene> needSkipScenes) => needSkipScenes.Any(scene => scene.Name == PreviousScene);

    public readonly record struct Scene(string Name)
    {
        public static implicit operator Scene(string name) => new(name);
    }
}

/// <summary>Follows the changes of scene for the whole run.</summary>
public sealed class TransitionGateway : ITransitionGateway, IDisposable
{
    private readonly IDisposable _subscription;
    private SceneTransition _transition = new(Scenes.Active.Name, null);

    public TransitionGateway() =>
        _subscription = Scenes.Changed.AddListener((previous, current) => _transition = new(current, previous ?? _transition.CurrentScene));

    public SceneTransition GetSceneTransition() => _transition;

    public IReadOnlyList<SceneTransition.Scene> GetNeedSkipEnterScenes() => [Assets.NameOf(SceneKeys.Loading)];

    public void Dispose() => _subscription.Dispose();
}

public interface ITransitionPresenter
{
    void TransitionToEntered();

    void TransitionToExited();

    void JumpToEntered();

    void JumpToExited();
}

public sealed class TransitionPresenter(TransitionPresentation presentation) : ITransitionPresenter
{
    public void TransitionToEntered() => Show(entered: true, animated: true);

    public void TransitionToExited() => Show(entered: false, animated: true);

    public void JumpToEntered() => Show(entered: true, animated: false);

    public void JumpToExited() => Show(entered: false, animated: false);

    private void Show(bool entered, bool animated)
    {
        presentation.Transition.Value = animated;
        presentation.Enter.Value = entered;
        presentation.Exit.Value = !entered;
    }
}

/// <summary>The state of the cover between two scenes.</summary>
public sealed class TransitionPresentation : IDisposable
{
    public Value<bool> Enter { get; } = new();

    public Value<bool> Exit { get; } = new();

    /// <summary>Whether the cover moves, or jumps to its last pose.</summary>
    public Value<bool> Transition { get; } = new();

    public void Dispose() => Disposable.Dispose(Enter, Exit, Transition);
}

public sealed class TransitionView : UIView<TransitionPresentation>
{
    // The states are named from the cover's side: it enters when the scene fades out.
    private const string FadeOut = "Enter";
    private const string FadeIn = "Exit";

    private bool _transition;

    public required StatePlayer Animator { get; set; }

    protected override IDisposable OnSubscribe(TransitionPresentation presentation) => Disposable.Combine(
        presentation.Transition.Subscribe(transition => _transition = transition),
        presentation.Enter.WhenSet(() => Play(FadeIn)),
        presentation.Exit.WhenSet(() => Play(FadeOut)));

    private void Play(string state) => Animator.Play(state, at: _transition ? 0 : 1);

    /// <summary>Shows the cover open at once.</summary>
    public void Test()
    {
        _transition = false;
        Play(FadeIn);
    }
}

public static class TransitionExtensions
{
    public static IDependencyCollection AddTransition(this IDependencyCollection collection) => collection
        .AddSingleton<ITransitionGateway, TransitionGateway>()
        .AddScoped<ITransitionInteractor, TransitionInteractor>()
        .AddScoped<ITransitionPresenter, TransitionPresenter>()
        .AddScoped<TransitionPresentation>();
}
