/*
 * Plays three minutes of random input and looks at what the soak reports. One test expects no
 * findings; the others plant a fault through prepare and expect a finding of the matching kind,
 * which shows that the soak notices it.
 */
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.State;
using Vantrel.Game.Lives;
using Vantrel.Playtest.Soaking;

namespace Vantrel.Play.Tests.Hardships;

public sealed class SoakTests
{
    private static List<Finding> Findings(TimeSpan length, Action? prepare = null)
    {
        List<Finding> findings = [];
        using var soak = new Soak(length, new() { Seed = 5, Prepare = prepare });
        // Attached before RunUntil, because findings raised without a listener would be missing
        // from the list.
        soak.Found += findings.Add;
        soak.RunUntil(length);
        return findings;
    }

    [Fact]
    public void A_new_players_first_minutes_of_random_input_break_nothing() => Assert.Empty(Findings(TimeSpan.FromMinutes(3)));

    [Fact]
    public void A_game_that_takes_no_input_is_a_dead_end()
    {
        var findings = Findings(TimeSpan.FromMinutes(3), () => Pointer.Intercept(_ => true));
        Assert.Contains(findings, finding => finding.Kind == FindingKind.DeadEnd);
    }

    /// <summary>
    /// The false amount is set by a step of the frame loop and not just once, so an update by the
    /// game does not correct it for good.
    /// </summary>
    [Fact]
    public void Gold_that_is_shown_but_not_owned_is_found() => Assert.Contains(
        Findings(TimeSpan.FromMinutes(3), () => FrameLoop.Add(FrameStep.Watchers, () => ReactStore.Store.Instance.Player.Gold.Set(7777))),
        finding => finding.Kind == FindingKind.WrongCount);

    [Fact]
    public void A_level_started_without_a_life_is_found() => Assert.Contains(
        Findings(TimeSpan.FromMinutes(3), () => Broker.Default.Subscribe<GameUI.Play>(_ => PowerManager.Instance.Power = 0)),
        finding => finding.Kind == FindingKind.NegativeCount);
}
