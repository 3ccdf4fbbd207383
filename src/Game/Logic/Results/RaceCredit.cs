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
        if (!conductor.IsActivated || !conductor.TryCountWin(level: player.MainGameLevel - 1))
            return;
        storable.Commit();
        if (!conductor.IsPlayerCompleted())
            return;
        Pay(conductor.Prize!, player);
        GameMixin.AddUIStorePatch(MagicRaceRewards.GetRewards(conductor.Prize!.Place));
    }

    private static void Pay(RacePrize prize, Player player)
    {
        var rewards = MagicRaceRewards.GetRewards(prize.Place);
        foreach (var (name, count) in rewards)
            Grant(player, name, count);
        player.RacePrize = prize;
        Tracker.SendEvent("mr_win", ("round", prize.Round), ("rank", prize.Place));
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

    /// <summary>
    /// Makes up for a race's last win of which only one file was saved. If it was the race, the profile still stands before that win, and
    /// is paid the prize now. If it was the profile, the race goes to its finish, or the next win would bring the prize again.
    /// </summary>
    public static void Reconcile(MagicRaceConductor conductor, IStorable<Player> storablePlayer)
    {
        var player = storablePlayer.Data;
        if (conductor.Prize is { } prize && prize.Level >= player.MainGameLevel && prize != player.RacePrize)
        {
            Pay(prize, player);
            storablePlayer.Commit();
        }

        conductor.CatchUpWith(player.RacePrize);
    }
}
