using Vantrel.Game.Core.Performance;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Analytics;

/// <summary>Has the performance tuner measure the time from a new game to its filled board.</summary>
public sealed class GameLoadingTimeAnnotationLogic(ILoadingTimeAnnotation annotation) : IGameNext, IGameCreate
{
    private const string Span = "GameNext";

    public bool Enable { get; set; } = true;

    public void OnNext(IGame game) => annotation.Start(Span, new Annotation(LoadStage.LevelResLoad));

    public Task OnCreateAsync(CancellationToken cancellationToken)
    {
        annotation.Stop(Span);
        return Task.CompletedTask;
    }
}
