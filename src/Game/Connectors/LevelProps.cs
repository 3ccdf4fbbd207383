/*
 * Turns the level's commands into working props, boosters and purchases. MainGameConnector creates
 * it in Compose and registers its logics there, while LevelRoutes calls it again when a screen
 * opens that offers boosters or a purchase. Props, purchases and subscriptions go into the
 * lifetime bag, which is the connector's Subscriptions, and are disposed when the scene is
 * destroyed.
 */
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.State;
using Vantrel.Game.LevelScene.Utilities;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Playing;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;

namespace Vantrel.Game.Connectors;

/// <summary>Binds the buttons of the level's screens to the player's props, boosters and gold.</summary>
internal sealed class LevelProps(PlayConnector scene, GameMixin mixin, LevelCommands commands, Bag lifetime)
{
    private const int ShuffleMilliseconds = 5;

    public void RegisterPropsLogic(ILogicRegister register)
    {
        // Compared once a frame after the update and sent on only when it changes. It is false
        // while there is no game, before the start and during a halt.
        var isPlaying = Observable.EveryValueChanged(
            scene, static scene => scene.Game is { IsStarted: true } game && !game.IsHalted(), Frames.AfterUpdate, scene.Token);
        var magnifier = Bind(mixin.CreateProps(isPlaying, ItemNames.Magnifier), commands.Magnifier);
        var agitator = Bind(mixin.CreateAsyncProps(isPlaying, ItemNames.Agitator), commands.Agitator);
        var boxAdder = Bind(mixin.CreateProps(isPlaying, ItemNames.BoxAdder), commands.BoxAdder);
        lifetime.Add(agitator.Executed
            .Where(_ => agitator.Count.Value > 0)
            .Subscribe(_ => new OrrinVibrator().VibrateForGivenDuration(ShuffleMilliseconds)));
        register.RegisterLogic(new MagnifierLogic(magnifier))
            .RegisterLogic(new AgitatorLogic(agitator))
            .RegisterLogic(new BoxAdderLogic(boxAdder));
    }

    private T Bind<T>(T props, ScriptableCommand command) where T : IProps
    {
        // A prop is used up by its button. A booster's button only chooses it, and it is used up when the play starts.
        if (props is NormalProps)
            lifetime.Add(mixin.SubscribeOnPropsConsume(props));
        lifetime.Add(mixin.SubscribeOnPropsNotEnough(props, scene.Router));
        lifetime.Add(props);
        command.Bind(props);
        return props;
    }

    /// <summary>
    /// Called whenever the level-start or fail screen opens, with the profile's level at that
    /// moment, so a booster unlocked meanwhile gets bound. The unlock level itself already counts.
    /// </summary>
    public void BindBoosterCommand(int mainLevel)
    {
        if (mainLevel >= UnlockLevels.Magnet)
            Bind(mixin.CreateEmptyProps(ItemNames.Magnet), commands.Magnet);
        if (mainLevel >= UnlockLevels.Stopwatch)
            Bind(mixin.CreateEmptyProps(ItemNames.Stopwatch), commands.Stopwatch);
    }

    public void OfferForGold(string name, int count, int price)
    {
        // Without a purchase the command is left as it was.
        if (mixin.CreateGoldPurchase(name, count, price) is not { } purchase)
            return;
        lifetime.Add(mixin.SubscribeOnGoldPurchaseComplete(purchase));
        lifetime.Add(purchase);
        commands.GoldPurchase.Bind(purchase);
    }
}
