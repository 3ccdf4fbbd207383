using Vantrel.Game.Core.State;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens;

/// <summary>The screens' side of a payment that a command has already taken from the profile.</summary>
internal static class GoldSpending
{
    /// <summary>Takes the amount off the shown gold and reports it.</summary>
    public static void Show(int amount, SceneForGetPropsAndGold scene, string which)
    {
        var gold = ReactStore.Store.Instance.Player.Gold;
        gold.Consume(amount);
        Exp16DataTool.Instance.AddCycleCoinUse(amount);
        Tracker.SendEvent("coin_use", Tracker.CurrentLevelId, ("scene", scene.ToString()), ("amount", amount), ("current", gold.Count.Value));
        Tracker.SendEvent("coin_cost", Tracker.CurrentLevelId, ("which", which), ("num", amount));
    }
}
