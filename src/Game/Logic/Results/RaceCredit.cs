using Vantrel.Game.Core.State;
using Vantrel.Game.Model;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Race;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Logic.Results;

/// <summary>Counts a won level in the race, and pays the prize of a player who has reached the finish with it.</summary>
public static class RaceCredit
{
    private const SceneForGetPropsAndGold Scene = SceneForGetPropsAndGold.magicRace;

    /// <summary>Saves the race, but leaves saving the profile to the caller.</summary>
    public static void HandleMagicRace(IStorable<MagicRaceConductor> storable, Player player)
    {
        var conductor = storable.Data;

        // A race stays joined until a screen has settled it; a win in between must not pay the prize again.
        if (!conductor.IsActivated || !conductor.IsJoined || conductor.IsPlayerCompleted())
            return;
        var rank = conductor.WinnerIds.Count + 1;
        conductor.AddPlayerCompletedLevel();
        storable.Commit();
        if (!conductor.IsPlayerCompleted())
            return;
        var rewards = MagicRaceRewards.GetRewards(rank);
        foreach (var (name, count) in rewards)
            Grant(player, name, count);
        GameMixin.AddUIStorePatch(rewards);
        Tracker.SendEvent("mr_win", ("round", conductor.Round), ("rank", rank));
        TrackerMixin.TrackGetRewards(rewards, MagicRaceRewards.ChestName);
    }

    private static void Grant(Player player, string name, int count)
    {
        player.AddItem(name, count);
        var owned = player.QueryItemCount(name);
        var shown = ReactStore.Store.Instance.Player;
        if (name == ItemNames.GoldCoins)
            TrackerMixin.SendCoinGetEvent(count, Scene, Math.Max(owned, count + shown.Gold.Count.Value));
        else
            TrackerMixin.SendToolGetEvent(count, name, Scene, Math.Max(owned, shown.MatchProps(name).Count.Value));
    }
}
