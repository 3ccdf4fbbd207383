/*
 * Looks up the game's countdown on joining and turns its values into screen messages. A game
 * without a countdown shows nothing on joining, and 0 on a reset.
 */
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Playing;

/// <summary>Tells the screen of the seconds left: the full time before a play, then every change while it runs.</summary>
public sealed class CountdownLogic : GameLogic, IGameReset
{
    private ICountdown? _countdown;

    protected override void Join(IGame game) => RegisterCountdown(game);

    private void RegisterCountdown(IGame game)
    {
        if ((_countdown = game.GetComponent<ICountdown>()) is null)
            return;
        Logger.Log($"CountdownLogic Update Time {_countdown.Time.Value}");
        Show(_countdown.Time.Value);
        // Values that arrive before the game has started are dropped here, so the full time has to
        // be shown separately above.
        game.On(_countdown.Time.Where(_ => game.IsStarted), Show);
    }

    private static void Show(int seconds) => new GameUI.Countdown(seconds).Publish();

    public void OnReset()
    {
        Logger.Log($"ResetCountdown : {_countdown?.Time.Value}");
        Show(_countdown?.Time.Value ?? 0);
    }

    public override void OnRelease()
    {
        (_countdown as IGameComponent)?.OnRelease();
        // With the field empty, a reset after the release shows 0 instead of reading the released
        // countdown.
        _countdown = null;
        base.OnRelease();
    }
}
