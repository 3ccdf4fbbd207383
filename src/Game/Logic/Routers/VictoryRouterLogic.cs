/*
 * Handles a win in two steps: the Victory message notes the level and builds the query, and
 * VictoryStarFinish later pushes a victory path with them. Victory must therefore come first. The
 * notes are kept apart from the game, so the push still works when OnRelease has already dropped
 * it.
 */
using System.Collections.Specialized;
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Routers;

/// <summary>Notes the result of a won level, and opens the victory screen once the stars have flown.</summary>
public sealed class VictoryRouterLogic : RouterLogic, IGameNext, IGameRelease
{
    private const string VictoryPath = "/GameVictory";
    private const string LockedVictoryPath = "/GameVictory/Lock";

    private IGame? _game;
    private int _levelId;
    private NameValueCollection _query = [];

    public VictoryRouterLogic(IRouter router) : base(router)
    {
        router.AddRoute(VictoryPath);
        router.AddRoute(LockedVictoryPath);
    }

    public override IDisposable OnRegister() => Disposable.Combine(
        Broker.Default.Receive<Victory>().Subscribe(_ => OnVictory()),
        Broker.Default.Receive<GameUI.VictoryStarFinish>().Subscribe(_ => OnVictoryStarFinish()));

    public void OnNext(IGame game) => _game = game;

    private void OnVictory()
    {
        if (_game is null)
            return;
        _levelId = _game.Level.Identifier;
        // Unlike after a loss, the next level moves on: winning level 7 gives NextLevel 8.
        _query = Core.Routing.Router.CreateQuery(("Stars", _game.FinalStars), ("Level", _levelId), ("NextLevel", _levelId + 1));
    }

    /// <summary>
    /// The level at which the multiplier unlocks already gets the open screen; only those below it
    /// get the locked one.
    /// </summary>
    private void OnVictoryStarFinish() => Router.Push((_levelId < UnlockLevels.StarMultiplier ? LockedVictoryPath : VictoryPath, _query));

    public void OnRelease() => _game = null;
}
