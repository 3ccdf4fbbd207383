/*
 * Takes the player from the home screen to the level when a GameUI.Play message arrives. It blocks
 * taps, announces the leave, which closes the transition, passes the message to the boosters and
 * then loads the scene without holding up the message's handler. The loaded scene is activated
 * only after the transition has ended. If that fails, Stay gives the home screen back.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Core.Views;
using Vantrel.Game.LevelScene;
using Vantrel.Game.Session;

namespace Vantrel.Game.Home;

/// <summary>Leaves the home scene for the level when the player has pressed play.</summary>
public sealed class HomeLevelPlayController : Controller
{
    public required Canvas Canvas { get; set; }

    public required ScriptableServiceProvider ServiceProvider { get; set; }

    public required BoosterMixin BoosterMixin { get; set; }

    /// <summary>
    /// True from the press of play until Stay; reset on creation, since the variable comes from
    /// outside and may still hold true.
    /// </summary>
    public required BoolVariable IsSceneLeaving { get; set; }

    /// <summary>It is closed by <see cref="SceneLeaveEvent"/>.</summary>
    public required Transition Transition { get; set; }

    public GameEvent SceneLeaveEvent { get; } = new();

    /// <summary>Raised when the level's scene could not be loaded, and the home screen goes on.</summary>
    public GameEvent SceneStayEvent { get; } = new();

    /// <summary>
    /// Looked up anew at each use and null when no such service is registered, hence the
    /// conditional calls.
    /// </summary>
    private ILoadingTimeAnnotation? LoadingTime => ServiceProvider.GetService<ILoadingTimeAnnotation>().Service;

    protected override void OnCreate() => IsSceneLeaving.Value = false;

    protected override IDisposable AddHandler() => Broker.Default.Subscribe<GameUI.Play>(OnPlayNext);

    private void OnPlayNext(GameUI.Play play)
    {
        StartLoadingTimeAnnotation();
        DisableCanvasRaycaster();
        // Must precede the scene change, which waits for the transition that this event closes.
        RaiseSceneLeaveEvent();
        UpdateBoosterUsage(play);
        // Not awaited, so ChangeToGameScene has to handle its own failures.
        ChangeToGameScene().Detach();
    }

    private void StartLoadingTimeAnnotation() =>
        LoadingTime?.Start(ILoadingTimeAnnotation.GameNext, new Annotation(LoadStage.LevelResLoad));

    private void DisableCanvasRaycaster() => Canvas.CatchesTaps = false;

    private void RaiseSceneLeaveEvent()
    {
        IsSceneLeaving.Value = true;
        SceneLeaveEvent.Invoke();
    }

    private void UpdateBoosterUsage(GameUI.Play play) => BoosterMixin.Use(play);

    private async Task ChangeToGameScene()
    {
        // Cancellation passes through uncaught, so Stay does not run then.
        try
        {
            var scene = await LoadGameSceneAsync();
            await Transition.End(Token);
            await scene.Activate();
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Exception(error);
            // A load can fail while the transition is still closing, so its end is awaited before
            // the home screen returns.
            await Transition.End(Token);
            Stay();
        }
    }

    /// <summary>
    /// A player at level 1 gets the guide scene, any other level the main one.
    /// </summary>
    private static Task<SceneLoad> LoadGameSceneAsync() =>
        Director.CutSceneAsync(Director.Instance.Store.Player.MainGameLevel == 1 ? SceneKeys.GuideGame : SceneKeys.MainGame);

    /// <summary>
    /// Undoes the steps of OnPlayNext, and has the boosters read their usage again after Use.
    /// </summary>
    private void Stay()
    {
        LoadingTime?.Stop(ILoadingTimeAnnotation.GameNext);
        Canvas.CatchesTaps = true;
        IsSceneLeaving.Value = false;
        BoosterMixin.ReadUsage();
        SceneStayEvent.Invoke();
    }
}
