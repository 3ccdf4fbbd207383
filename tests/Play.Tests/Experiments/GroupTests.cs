/*
 * Forces the player into each experiment group whose configured weight is zero and plays a stretch
 * of the career there. GroupsWithoutWeight reads the embedded settings and yields one row per such
 * group. The theory forces that group, restarts the game, checks that the group held, and then
 * wins two levels with a purchase and the offers of a level on the way.
 */
using Vantrel.Content.Embedded;
using Vantrel.Framework.Experiments;
using Vantrel.Game.Core.State;
using Vantrel.Play.Tests.Careers;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Experiments;

/// <summary>No player is in a group without weight, so nobody would report a fault in one.</summary>
public sealed class GroupTests
{
    /// <summary>Two wins from here bring a level chest, a new pack and the wizard hat, with every prop and booster unlocked.</summary>
    private const int FirstLevel = 29;

    public static TheoryData<string, ExperimentGroup> GroupsWithoutWeight()
    {
        TheoryData<string, ExperimentGroup> groups = [];
        // The position of a weight gives its group, counted from A: weights of 50, 50 and 0 yield
        // one row, with ExperimentGroup.A + 2.
        foreach (var experiment in JsonTree.Parse(ContentFiles.Text("Configuration/ExperimentSettings.json"))["localExperiments"].Items)
            foreach (var (index, weight) in experiment["weights"].Items.Index())
                if (weight.Whole == 0)
                    groups.Add(experiment["experimentName"].Text!, ExperimentGroup.A + index);
        return groups;
    }

    [Theory]
    [MemberData(nameof(GroupsWithoutWeight))]
    public void A_stretch_of_the_career_goes_well_in_a_forced_group(string experiment, ExperimentGroup group)
    {
        using var game = Playthrough.AtHome(FirstLevel, new() { Profile = player => player.AddWizardHatLevel() });
        var career = new Career(game);
        ExperimentClient.SwitchExperimentIntoGroupForce(experiment, group, serialized: true);
        career.Restart(away: TimeSpan.FromDays(1));
        career.GoHome();
        Assert.Equal(group, ExperimentClient.WhichGroup(experiment));

        career.BuyThePackOnTopOfTheShop();
        career.StartLevel();
        LookAtTheOffersOfALevel(game, career);
        career.Win();
        career.StartLevel();
        career.Win();
        career.GoHome();

        // From level 29 two wins lead to 31, so the hat must first show at 30 and the pack at 31.
        Assert.Equal(FirstLevel + 2, game.Player.MainGameLevel);
        career.AssertTheScreenShowsWhatIsSaved();
        career.Diary.AssertFirstAt(("HatIn", 30), ("PackOpen", 31));
    }

    private static void LookAtTheOffersOfALevel(Playthrough game, Career career)
    {
        string[] props = [ItemNames.Magnifier, ItemNames.Agitator, ItemNames.BoxAdder];
        // Find gives null when the player has at least one of each prop, and the magnifier is then
        // tapped.
        game.Tap(Array.Find(props, prop => game.Player.QueryItemCount(prop) == 0) ?? ItemNames.Magnifier);
        game.Run(2);
        career.AwaitPlay();
        game.FillTheBar();
        game.Tap("ReviveForGold");
        career.AwaitPlay();
    }
}
