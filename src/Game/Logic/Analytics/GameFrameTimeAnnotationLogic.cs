/*
 * Sets the tuner's stage at each turn of the game: ModelDown while a game is created or reset,
 * Play when it starts and again after a resurrection.
 */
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
        // A reset can come with no game joined; the stage is then left as it was.
        if (Game != null)
            SetAnnotation(PageStage.ModelDown);
    }

    private void SetAnnotation(PageStage stage) => annotation.Set(new Annotation(PageStage: stage));
}
