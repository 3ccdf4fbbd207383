/*
 * Creates the race's two logics and hands them to the queue. Both constructors act at once: the
 * first sets the channel's round and race state from the saved race, and the second adds the
 * race's routes to the router.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Session;

namespace Vantrel.Game.Events.Race.Logics;

/// <summary>Brings the race's two logics into the home scene.</summary>
public sealed class MagicRaceController : Component
{
    public const string RewardsCommandAddress = "Commands/RaceBonus";

    public required Connector Connector { get; set; }

    public required MagicRaceChannel MagicRaceChannel { get; set; }

    /// <summary>The reward screens claim their bonuses through it.</summary>
    public required ScriptableCommand MagicRaceRewardsCommand { get; set; }

    public void AddRegisterLogic(RegisterQueue queue)
    {
        var store = Director.Instance.Store;
        // Both logics share one channel and one storable, so the race that this one starts is the
        // race that the route guards read and advance.
        queue.AddLogic(new MagicRaceLogic(MagicRaceChannel, store.StorableMagicRaceConductor));
        queue.AddLogic(new MagicRaceRouterLogic(
            Connector.Router, MagicRaceChannel, store.StorableMagicRaceConductor, store.StorablePlayer, MagicRaceRewardsCommand));
    }
}
