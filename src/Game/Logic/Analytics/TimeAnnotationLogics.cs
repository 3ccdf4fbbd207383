/*
 * Passes the game's phases on to the performance tuner, through one logic for frame times and one
 * for loading times. The first sets a stage that holds until the next phase replaces it; the
 * second opens a span when a new game arrives and closes it in the create phase. Each logic is
 * made by a scriptable class, which returns null if the provider lacks the service.
 */
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Analytics;

/// <summary>Tells the performance tuner whether the items are coming down or being played.</summary>
public sealed class GameFrameTimeAnnotationLogic(IFrameTimeAnnotation annotation) : GameLogic, IGameCreate, IGameStart, IGameReset
{
    protected override void Join(IGame game) => game.On<Resurrection>(_ => SetAnnotation(PageStage.Play));

    public Task OnCreateAsync(CancellationToken cancellationToken)
    {
        SetAnnotation(PageStage.ModelDown);
        return Task.CompletedTask;
    }

    public void OnStart() => SetAnnotation(PageStage.Play);

    public void OnReset()
    {
        // Without a joined game there is no board to bring down, so the stage stays as it is.
        if (Game is not null)
            SetAnnotation(PageStage.ModelDown);
    }

    private void SetAnnotation(PageStage stage) => annotation.Set(new Annotation(PageStage: stage));
}

public sealed class ScriptableFrameTimeAnnotationLogic : ScriptableLogic
{
    public required ScriptableServiceProvider ServiceProvider { get; set; }

    public override ILogic? CreateLogic() =>
        ServiceProvider.GetService<IFrameTimeAnnotation>().Service is { } service ? new GameFrameTimeAnnotationLogic(service) : null;
}

/// <summary>Has the performance tuner measure the time from a new game to its filled board.</summary>
public sealed class GameLoadingTimeAnnotationLogic(ILoadingTimeAnnotation annotation) : IGameNext, IGameCreate
{
    public bool Enable { get; set; } = true;

    /// <summary>
    /// Start and Stop have to use the same name, or the span opened here would not be the one that
    /// OnCreateAsync closes.
    /// </summary>
    public void OnNext(IGame game) => annotation.Start(ILoadingTimeAnnotation.GameNext, new Annotation(LoadStage.LevelResLoad));

    public Task OnCreateAsync(CancellationToken cancellationToken)
    {
        annotation.Stop(ILoadingTimeAnnotation.GameNext);
        return Task.CompletedTask;
    }
}

public sealed class ScriptableLoadingTimeAnnotationLogic : ScriptableLogic
{
    public required ScriptableServiceProvider ServiceProvider { get; set; }

    public override ILogic? CreateLogic() =>
        ServiceProvider.GetService<ILoadingTimeAnnotation>().Service is { } service ? new GameLoadingTimeAnnotationLogic(service) : null;
}
