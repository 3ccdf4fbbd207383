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
        soak.Found += findings.Add;
        soak.RunUntil(length);
        return findings;
    }

    [Fact]
    public void ANewPlayersFirstMinutesOfRandomInputBreakNothing() => Assert.Empty(Findings(TimeSpan.FromMinutes(3)));

    [Fact]
    public void AGameThatTakesNoInputIsADeadEnd()
    {
        var findings = Findings(TimeSpan.FromMinutes(3), () => Pointer.Intercept(_ => true));
        Assert.Contains(findings, finding => finding.Kind == FindingKind.DeadEnd);
    }

    [Fact]
    public void GoldThatIsShownButNotOwnedIsFound() => Assert.Contains(
        Findings(TimeSpan.FromMinutes(3), () => FrameLoop.Add(FrameStep.Watchers, () => ReactStore.Store.Instance.Player.Gold.Set(7777))),
        finding => finding.Kind == FindingKind.WrongCount);

    [Fact]
    public void ALevelStartedWithoutALifeIsFound() => Assert.Contains(
        Findings(TimeSpan.FromMinutes(3), () => Broker.Default.Subscribe<GameUI.Play>(_ => PowerManager.Instance.Power = 0)),
        finding => finding.Kind == FindingKind.NegativeCount);
}
