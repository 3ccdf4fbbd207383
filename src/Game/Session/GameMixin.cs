using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Session;

/// <summary>What a level scene does with the player's inventory: props, purchases for gold, revives and new packs.</summary>
public sealed class GameMixin(Store store, PlayerMixin playerMixin, FloatVariable gameTime) : IDisposable
{
    public const int ReviveSeconds = 60;

    private readonly Store _store = store ?? throw new ArgumentNullException(nameof(store));

    public GameTimer GameTimer { get; } = new(gameTime);

    public Item? GetOrCreatItem(string itemName) => playerMixin.GetOrCreatItem(itemName);

    public EmptyProps CreateEmptyProps(string name) => playerMixin.CreateEmptyProps(name);

    public NormalProps CreateProps(Observable<bool> canExecute, string name) =>
        new(canExecute, playerMixin.WatchItemCount(name)) { Name = name };

    public AsyncProps CreateAsyncProps(Observable<bool> canExecute, string name) =>
        new(canExecute, playerMixin.WatchItemCount(name)) { Name = name };

    public GoldPurchase? CreateGoldPurchase(string name, int count, int price) => playerMixin.CreateGoldPurchase(name, count, price);

    public GoldInterception CreateGoldInterception(IFunction function, ScriptableCommand command, int goldCount, string name) =>
        new(function, command, playerMixin.WatchGold(), goldCount) { Name = name };

    public IDisposable SubscribeOnGoldPurchaseComplete(GoldPurchase goldPurchase) =>
        playerMixin.SubscribeOnGoldPurchaseComplete(goldPurchase, _store.CommitPlayer);

    public IDisposable SubscribeOnPropsNotEnough(IProps props, IRouter router) => props.Subscribe(() =>
    {
        if (!HasUse(props))
            router.Push(PlayerMixin.NotEnoughPath(props));
    });

    public IDisposable SubscribeOnPropsConsume(IProps props) => props.Subscribe(() =>
    {
        if (!HasUse(props))
            return;
        _store.Player.ConsumeItem(props.Name, 1);
        _store.Commit();
    });

    private static bool HasUse(IProps props) => props.Count.Value > 0 || props.FreeCount.Value > 0;

    /// <summary>The function that mends the cause of the loss and lets the play go on.</summary>
    public Function CreateReviveFunction(IGame game, GameOverForm gameOverForm)
    {
        Function function = gameOverForm switch
        {
            GameOverForm.TimeOut => new IncreaseTime(() => game.GetComponent<ICountdown>()?.AddExtraTime(ReviveSeconds)),
            GameOverForm.OutOfBox => new CleanOfBox(game.CollectionSlot.Contents, game.CollectionSlot.Return, game.Stage.AppearAgain),
            _ => throw new ArgumentOutOfRangeException(nameof(gameOverForm), gameOverForm, null),
        };
        function.Subscribe(() =>
        {
            ReactStore.Store.Instance.Player.ReviveCount++;
            game.Resurrection();
            new Resurrection(gameOverForm).Publish();
        });
        return function;
    }

    /// <summary>Unlocks the pack that the level brings, and says whether there was one.</summary>
    public static bool CheckPackUnlock(Player player, int levelId)
    {
        var (config, isConfigured) = Database.Resolve<LevelData>().QueryMainLevel(levelId);
        var packId = isConfigured ? config!.UnpackId : levelId % ChestRules.LevelsPerPack == 0 ? NextPackId(player) : 0;
        if (packId > 0)
            player.UnlockPack(packId);
        return packId > 0;
    }

    private static int NextPackId(Player player)
    {
        var last = player.PackIds.DefaultIfEmpty().Max();
        var next = Database.Resolve<EntityData>().AllPackIds.Where(id => id > last).DefaultIfEmpty().Min();
        Logger.Log($"New Pack Unlock : {next}");
        return next;
    }

    /// <summary>Has the home screen take the rewards off the shown counts, so that they can be seen to arrive.</summary>
    public static void AddUIStorePatch(IEnumerable<Items.Reward> rewards)
    {
        foreach (var (itemName, count) in rewards)
            ReactStore.Store.Instance.ItemPatch.AddConsumePatch(itemName, count);
    }

    /// <summary>
    /// The hook for a mode that would adapt a level to the player's failures. There is no such mode, so it returns the game
    /// unchanged.
    /// </summary>
    public static IGame HandleDynamicLevelGame(
        IGame game, IGameCustomizer customizer, IEntityFactory entityFactory, string? currentLayer, int failedTimes) => game;

    public void Dispose() => GameTimer.Dispose();
}
