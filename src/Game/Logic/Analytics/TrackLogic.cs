using R3;
using Vantrel.Framework.Sdks;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Lives;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Logic.Analytics;

/// <summary>
/// Reports the start and the win of a play, and keeps what goes with them: attempts, best combo, the played time
/// and the life that a start costs. It is its scene's first logic, so it reads the profile before the result changes it.
/// </summary>
public abstract class TrackLogic(Store store, GameTimer gameTimer, ObservableGameInteraction interaction)
    : GameLogic, IRegister, IBoosterPlay, IGameStart, IGameReset
{
    protected Player Player => store.Player;

    protected int Attempts => Player.CurrentMainLevelAttempts;

    protected long PlayedMilliseconds => gameTimer.TimeMilliseconds;

    public IDisposable OnRegister() =>
        interaction.ObserveClickGameObject().Merge(interaction.ObserveClickUIObject()).Subscribe(_ => TryTrackAppDailyActive());

    private void TryTrackAppDailyActive()
    {
        if (store.AppUsage.IsDailyActive)
            return;
        store.AppUsage.DailyActive();
        store.CommitAppUsage();
        Tracker.SendEvent("app_daily_active");
    }

    protected override void Join(IGame game)
    {
        TrackCombo(game);
        game.On<Victory>(_ => TrackVictory(game));
    }

    private void TrackCombo(IGame game)
    {
        if (game.GetComponent<ICombo>() is { } combo)
            game.On(combo.ComboCount, RecordCombo);
    }

    private void RecordCombo(int count)
    {
        if (Player.RecordMaxCombo(count))
            store.Commit();
    }

    public Task OnPlayAsync(BoosterUsage usage, CancellationToken cancellationToken)
    {
        if (Game is null)
            return Task.CompletedTask;
        Player.RecordMainGamePlay();
        store.CommitPlayer();
        ReportStart(Game, usage);
        PowerManager.Instance.CostForGameStart();
        return Task.CompletedTask;
    }

    protected abstract void ReportStart(IGame game, BoosterUsage usage);

    /// <summary>
    /// The "from" parameter of a start: "first_start" at the level's first attempt, and otherwise the given kind of retry.
    /// </summary>
    protected EventParameter From(string? retry) => ("from", Attempts == 1 ? "first_start" : retry);

    public void OnStart() => gameTimer.Start(Game);

    private void TrackVictory(IGame game)
    {
        ReportVictory(game);
        TrackerSaver.OnVictory();
    }

    protected abstract void ReportVictory(IGame game);

    public void OnReset() => gameTimer.Reset();
}
