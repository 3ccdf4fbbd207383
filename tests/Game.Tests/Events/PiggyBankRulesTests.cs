/*
 * Checks how many points the jar accepts from a level, and which notices and counters a break
 * resets. Jar is the shared default manager; the constructor puts the player at level 3, where the
 * jar takes points, and Saved reads the file it is stored in.
 */
using Vantrel.Game.Core.State;
using Vantrel.Game.Events.PiggyBank;

namespace Vantrel.Game.Tests.Events;

public sealed class PiggyBankRulesTests : IDisposable
{
    private readonly Host _host = Host.Headless();

    public PiggyBankRulesTests() => ReactStore.Store.Instance.Player.SetMainLevel(3);

    private static PigBankManager Jar => PigBankManager.Default;

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Level 2 feeds nothing, and neither does level 3 after three manual clicks.
    /// </summary>
    [Theory]
    [InlineData(2, null, 0, 0)]
    [InlineData(3, null, 0, 30)]
    [InlineData(3, 390, 0, 10)]
    [InlineData(3, 450, 0, 0)]
    [InlineData(3, -5, 0, 0)]
    [InlineData(3, 100, 2, 30)]
    [InlineData(3, 100, 3, 0)]
    public void A_level_feeds_the_jar_only_what_it_takes(int level, int? points, int clicks, int gain)
    {
        ReactStore.Store.Instance.Player.SetMainLevel(level);
        if (points is { } stored)
            Jar.Progress = stored;
        for (var click = 0; click < clicks; click++)
            Jar.IncrementManuallyClickCount();
        var before = Jar.Progress;
        // The leftover 99 shows that Feed overwrites the amount, even with 0 when nothing is
        // taken. With 390 stored, 10 of the 30 points fit below 400.
        Jar.IncrementAmount = 99;

        Jar.Feed(30);

        Assert.Equal((gain, before + gain), (Jar.IncrementAmount, Jar.Progress));
    }

    [Fact]
    public void Notices_and_counters_begin_again_after_a_break_except_the_very_first()
    {
        Jar.Progress = 200;
        Assert.Equal((true, true, false), (Jar.IsFirstSettle, Jar.IsFirstOverHalf, Jar.IsFirstFull));
        Jar.MarkFirstOverHalf();
        Jar.OnPigBankShow();
        Jar.Progress = 400;
        Jar.MarkFirstFull();
        for (var visit = 0; visit < 6; visit++)
        {
            Jar.IncrementManuallyClickCount();
            Jar.OnPigBankShow();
        }

        Assert.Equal(
            """{"unlocked":true,"progress":400,"clickCountAfterFull":4,"isFirstSettlement":true,"isFirstOverHalf":false""" +
            ""","isFirstFull":false,"halfFullShow":1,"fullShow":6}""",
            Saved());

        // The break sets the counters to 0 and records the 400 as lastPayout. The half and full
        // notices fall due again, whereas isFirstSettlement turns false.
        Jar.Broken();

        Assert.Equal(
            """{"unlocked":true,"progress":0,"clickCountAfterFull":0,"isFirstSettlement":false,"isFirstOverHalf":true""" +
            ""","isFirstFull":true,"halfFullShow":0,"fullShow":0,"lastPayout":400}""",
            Saved());
    }

    private string Saved()
    {
        // The step lets the pending save reach the file before it is read.
        _host.Step(0.1);
        return File.ReadAllText(Jar.Storage.FilePath);
    }
}
