/*
 * Carries the debug ball's requests to the rest of the game. Gold, props and stars are written to
 * Store and committed; gold and props are also added to UIStore, a separate copy. The level, star
 * chest, piggy bank and time buttons publish messages for other components to act on. A
 * MainLevelBuild message runs the other way: it leaves a prepared level and entity factory in
 * Store.DebugModels, where LevelDebugger picks them up.
 */
using Vantrel.Framework.Experiments;
using Vantrel.Game.Core;
using Vantrel.Game.Core.State;
using Vantrel.Game.Debugging.Ball;
using Vantrel.Game.Debugging.Pages;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Debugging;

/// <summary>Does what the buttons of the debug ball ask for. Changes to the profile are saved at once.</summary>
public sealed class DebugProcessor : Component
{
    private const int Gold = 100;
    private const int Props = 3;
    private const int Stars = 200;
    private const int PigCoins = 20;
    private const int Seconds = 60;
    private const int Draws = 10_000;
    private const string StatisticsTag = "GameDataLogicLog";

    private static readonly string[] _props =
        [ItemNames.Agitator, ItemNames.Magnet, ItemNames.Magnifier, ItemNames.Stopwatch, ItemNames.BoxAdder];

    private static Store Store => Director.Instance.Store;

    private static ReactStore.Store UIStore => ReactStore.Store.Instance;

    /// <summary>
    /// The node has to outlive scene changes, because its own buttons cut to other scenes and its
    /// subscription must still be there afterwards.
    /// </summary>
    protected override void OnCreate() => Node.KeepAcrossScenes();

    protected override void OnStart() => Broker.Default.Subscribe<Debug.MainLevelBuild>(PrepareLevel).AddTo(this);

    /// <summary>
    /// Both objects wait in Store.DebugModels until LevelDebugger takes them. A second message
    /// before that replaces the first pair.
    /// </summary>
    private static void PrepareLevel(Debug.MainLevelBuild wish)
    {
        Store.DebugModels.Level = new DebugLevel(wish.Number, wish.Time) { Identifier = wish.Level };
        Store.DebugModels.EntityFactory = new EntityFactory(wish.PackId, wish.PrimaryId, wish.SecondaryId);
    }

    public void AddGold()
    {
        Store.Player.AddItem(ItemNames.GoldCoins, Gold);
        Store.Commit();
        UIStore.Player.Gold.Add(Gold);
    }

    public void AddProps()
    {
        foreach (var name in _props)
        {
            Store.Player.AddItem(name, Props);
            UIStore.Player.AddProps(name, Props);
        }
        // One commit after the loop covers all the props: five names with 3 of each, 15 items in a
        // single save.
        Store.Commit();
    }

    public void AddLevel()
    {
        // The level itself is raised by HomeDebugController, which subscribes to this message.
        // Publishing comes first so that a handler run during the call has already changed the
        // level recorded below.
        new NextLevel().Publish();
        if (LocalGroupUtils.IsExp16GroupBC())
            Exp16DataTool.Instance.AddRecord(Store.Player.MainGameLevel);
    }

    public void AddStarChest()
    {
        Store.Player.AddStar(Stars);
        Store.Player.AddStarProgress(Stars, removeLastValue: false);
        Store.Commit();
        new AddStarChest().Publish();
    }

    public void AddPigBank()
    {
        PigBankManager.Default.Progress += PigCoins;
        new PigBankUpdateMessage().Publish();
    }

    public void ReduceTime() => new ReduceTime(Seconds).Publish();

    public void ToModelDebugScene() => CutTo(SceneKeys.DebugModel).Detach();

    public void ToNewPackDebugScene() => CutTo(SceneKeys.DebugNewPack).Detach();

    /// <summary>
    /// Callers detach the task, so a button press returns at once. The scene is loaded first and
    /// activated in a second awaited step.
    /// </summary>
    private static async Task CutTo(string sceneKey)
    {
        // If the pause dialog has stopped game time, it goes with its scene and never starts time again.
        PlayPause.RunClock();
        var load = await Director.Instance.CutSceneAsync(sceneKey, null);
        await load.Activate();
    }

    public void ChangeLocalGroup() => ExperimentClient.OpenExperimentsPanel();

    /// <summary>Draws many level chests and logs how often each reward came. It changes nothing.</summary>
    public void ReduceBiggyTime()
    {
        var level = Store.Player.MainGameLevel;
        // The lowest unlock level among the props. Below it the method logs a warning and stops
        // before drawing anything.
        var firstWithProps = Items.RewardLevelPropItemList.Min(item => item.UnlockLevel);
        if (level < firstWithProps)
        {
            Log.Warning($"The reward statistics need level {firstWithProps}.");
            return;
        }
        // Draws boxes 0 to 9999 at the player's present level. ToArray completes every draw before
        // the first result is logged.
        var rewards = Enumerable.Range(0, Draws)
            .Select(box => Items.RandomReward(isChestLevel: true, level, isFirst: false, box).Reward)
            .ToArray();
        Log.Info($"{StatisticsTag}=>当前关卡随机道具生成执行{Draws}次");
        // The key joins name and count, so one item given once and the same item given twice are
        // tallied as separate rewards.
        foreach (var (key, tally) in rewards.CountBy(reward => $"{reward.ItemName}-{reward.Count}"))
            Log.Info($"{StatisticsTag}=>{key}个数为{tally}");
    }
}
