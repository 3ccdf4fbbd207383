/*
 * Turns a lost play into a route. The GameOver message pushes a path that names the form of the
 * loss, with a query of the play's figures, and the guard of that path builds the plain and the
 * gold revive. Apart from the current game, the two halves meet only in the route: the guard reads
 * the form and the revive count back from it. OnNext has to supply a game first, and after
 * OnRelease a loss is ignored.
 */
using System.Collections.Specialized;
using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Lives;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Logic.Routers;

/// <summary>Opens the revive screen when a play is lost, and prepares what its two buttons do.</summary>
public sealed class GameOverRouterLogic : RouterLogic, IGameNext, IGameRelease
{
    private const string FormKey = "GameOverForm";
    /// <summary>
    /// Describe writes the query under this key and the guard reads it back, so both must use the
    /// same one.
    /// </summary>
    private const string ReviveCountKey = "ReviveCount";

    private readonly GameTimer _gameTimer;
    private readonly GameMixin _gameMixin;
    private readonly ScriptableCommand _goldReviveCommand;
    private readonly ScriptableCommand _reviveCommand;
    private readonly Bag _offer = new();
    private IGame? _game;

    public GameOverRouterLogic(
        IRouter router, GameTimer gameTimer, GameMixin gameMixin, ScriptableCommand goldReviveCommand, ScriptableCommand reviveCommand)
        : base(router)
    {
        _gameTimer = gameTimer;
        _gameMixin = gameMixin;
        _goldReviveCommand = goldReviveCommand;
        _reviveCommand = reviveCommand;
        router.AddRoute(new($"/GameOver/:{FormKey}", beforeEnter: BeforeGameOverEnter));
    }

    /// <summary>The way of losing that a route names, by name or by number; null when it names none.</summary>
    public static GameOverForm? ReadForm(NameValueCollection values) =>
        Enum.TryParse(values[FormKey], out GameOverForm form) && Enum.IsDefined(form) ? form : null;

    /// <summary>
    /// The offer belongs to the registration, so it is disposed together with the subscription.
    /// </summary>
    public override IDisposable OnRegister() => Disposable.Combine(Broker.Default.Receive<GameOver>().Subscribe(OnGameOver), _offer);

    public void OnNext(IGame game) => _game = game;

    private void OnGameOver(GameOver message)
    {
        if (_game is null)
            return;
        var shown = ReactStore.Store.Instance.Player;
        // Noted before the push, so that it holds the state at the moment of the loss, whatever
        // PowerManager answers later.
        shown.IsUnlimitedPowerWhenOver = PowerManager.Instance.IsUnlimited;
        Router.Push(($"/GameOver/{message.GameOverForm}", Describe(_game, shown.ReviveCount)));
        TrackerSaver.OnDefeat();
    }

    /// <summary>
    /// BoxPairNum counts the kinds that occur at least twice in the slot bar: A, A, B, B, C gives
    /// 2. NextLevel repeats the level, since a loss does not advance the player.
    /// </summary>
    private NameValueCollection Describe(IGame game, int reviveCount) => Core.Routing.Router.CreateQuery(
        ("ResidueNum", game.Entities.Values.OfType<IMatchable>().Count(item => item.IsMatchable)),
        ("ResiduePairNum", game.Entities.Values.OfType<IIdentifiable>().ByKind().Count() - game.MatchNum),
        ("MaxComboCount", game.MaxCombo),
        ("MatchNum", game.MatchNum),
        ("BoxPairNum", game.CollectionSlot.CreateSnapshot().ByKind().Count(kind => kind.Count() > 1)),
        ("Stars", game.EarnedStars),
        ("Level", game.Level.Identifier),
        ("NextLevel", game.Level.Identifier),
        (ReviveCountKey, reviveCount),
        ("Countdown", game.SecondsLeft),
        ("TimeDuration", _gameTimer.TimeMilliseconds));

    /// <summary>
    /// Does not block the route: it returns true even without a game, but the offer of the previous
    /// loss is emptied first in either case.
    /// </summary>
    private Navigation BeforeGameOverEnter(RouteLocation to, RouteLocation from)
    {
        _offer.Clear();
        if (_game is null)
            return true;
        var fee = ReviveFee.GetGoldFromReviveCount(to.Query.GetInt(ReviveCountKey));
        // A route whose parameter names no defined form is treated as OutOfBox.
        var revive = _gameMixin.CreateReviveFunction(_game, ReadForm(to.Params) ?? GameOverForm.OutOfBox);
        _offer.Add(_gameMixin.CreateGoldInterception(revive, _goldReviveCommand, fee, "GoldRevive"));
        _offer.Add(revive);
        _reviveCommand.Bind(revive);
        return true;
    }

    public void OnRelease() => _game = null;
}
