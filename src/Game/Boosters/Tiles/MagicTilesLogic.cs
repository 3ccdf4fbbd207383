using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Core;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Tiles;

/// <summary>Draws the magic tile of each play, has the slot machine reveal it, and keeps the logics that show its skill.</summary>
public sealed class MagicTilesLogic(Broker messageBroker, MagicTileEffectMessagePublisher publisher) : GameLogic, IGameReset, IBoosterPlay
{
    private readonly MagicTileSelectLogic _magicTileSelectLogic = new(Database.Resolve<MagicTilesData>());
    private IEffectLogic[] _effectLogics = [];
    private CancellationTokenSource _effects = new();
    private bool _activeOnNextGame;
    private bool _activeSlotOnNextGame;

    public required MagicEntityFactory MagicEntityFactory { get; init; }
    public SlotLogic? SlotLogic { get; init; }

    private IGame? TileGame => Game is { Level.Identifier: >= UnlockLevels.MagicTiles } ? Game : null;

    public void ActiveOnNextGame() => _activeOnNextGame = true;

    public void ActiveSlotOnNextGame() => _activeSlotOnNextGame = true;

    protected override void Join(IGame game)
    {
        Enable |= _activeOnNextGame;
        if (_activeSlotOnNextGame && SlotLogic is not null)
        {
            SlotLogic.Enable = true;
            MagicEntityFactory.SetCreateVisible(false);
        }

        if (!Enable || TileGame is null)
            return;
        SelectMagicTile(game);
        CreateEffectLogics(game);
    }

    private void SelectMagicTile(IGame game)
    {
        var name = _magicTileSelectLogic.SelectMagicTile(game.Level.Identifier);
        game.GetComponent<MagicTileComponent>()?.CurrentMagicTileName = name;
        MagicEntityFactory.SetMagicNames(name);
        SlotLogic?.SetNextResult(name);
    }

    private void CreateEffectLogics(IGame game)
    {
        _effectLogics =
        [
            new LightningEffectLogic(game, publisher),
            new FrozenTimeEffectLogic(publisher),
            new WindUpEffectLogic(publisher, game),
            new FireEffectLogic(game, publisher),
            new BoxCleanerEffectLogic(publisher, game.Stage),
        ];
        foreach (var logic in _effectLogics)
        {
            logic.CancellationToken = _effects.Token;
            game.AddDisposable(logic.Register(messageBroker));
        }
    }

    public async Task OnPlayAsync(BoosterUsage usage, CancellationToken cancellationToken)
    {
        if (TileGame is not { } game || SlotLogic is not { Enable: true } slot)
            return;
        MagicEntity[] items = [.. game.Entities.Values.OfType<MagicEntity>()];
        slot.SetNextMagicEntityPositions(items.Select(HoldStill));
        await PlaySlotAnimation(slot, items, cancellationToken);
        CancelMagicEntitiesKinematic(items);
    }

    private static async Task PlaySlotAnimation(SlotLogic slot, MagicEntity[] items, CancellationToken cancellationToken)
    {
        var landed = 0;
        var reveal = slot.DoAnimation(() => OnSlotElementMoveEnd(slot, items[landed++], cancellationToken));
        if (await reveal.End(cancellationToken) == TweenEnd.Cancelled)
            reveal.Kill();
    }

    private static void CancelMagicEntitiesKinematic(MagicEntity[] items)
    {
        foreach (var item in items.Where(item => item.Node.Alive()))
            item.SetKinematic(false);
    }

    /// <summary>An item must not roll away from under the symbol that flies to it.</summary>
    private static Vector3 HoldStill(MagicEntity item)
    {
        item.SetKinematic(true);
        return item.Node.Position;
    }

    private static void OnSlotElementMoveEnd(SlotLogic slot, MagicEntity item, CancellationToken cancellationToken)
    {
        item.SetKinematic(false);
        item.SetVisible(true);
        slot.PlaySlotElementHitParticle(item.Node.Position, cancellationToken);
    }

    public void OnReset()
    {
        StopEffects();
        if (TileGame is { } game)
            SelectMagicTile(game);
    }

    private void StopEffects()
    {
        using var ended = _effects;
        _effects = new();
        ended.Cancel();
        foreach (var logic in _effectLogics)
        {
            logic.Disarm();
            logic.CancellationToken = _effects.Token;
        }
    }

    public override void OnRelease()
    {
        StopEffects();
        _effectLogics = [];
        base.OnRelease();
    }
}
