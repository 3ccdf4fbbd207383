using System.Reflection;
using System.Text.RegularExpressions;
using Vantrel.Game.Core.Routing;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Looks;

/// <summary>Screens are shared between scenes, but each scene has its own routes, and a missing one is noticed only at the tap.</summary>
public sealed class RouteWalkTests
{
    /// <summary>What each screen can open, in whichever scene it stands.</summary>
    private static readonly Dictionary<string, string[]> _leads = new()
    {
        ["/Home"] =
        [
            "/Home/SelectBoosters", "/Progress/SelectBoosters", "/Settings", "/PowerPurchase", "/MarketPage", "/PigBankDialog",
            "/RewardPanel/LevelChest", "/RewardPanel/StarChest", "/Home/MagicRace/Open", "/Home/MagicRace/Progress",
            "/ComposeBundleDialog", "/RecallBundleDialog",
        ],
        ["/MainGame"] =
            ["/Pause", "/PropsNotEnough/Magnifier", "/ChargingBundleDialog", "/GameOver/TimeOut", "/GameVictory", "/GameVictory/Lock"],
        ["/GuideGameB"] = ["/Pause", "/GameVictory/Lock"],
        ["/Settings"] = ["/NickName"],
        ["/Home/MagicRace/Progress"] = ["/MagicRace/Reward/1"],
        ["/Pause"] = ["/QuitConfirm", "/RestartConfirm", "/Pause/SelectBoosters"],
        ["/GameOver/TimeOut"] = ["/Store", "/BundleSuccess", "/GameFail"],
        ["/GameFail"] = ["/PowerPurchase", "/GameFail/SelectBoosters"],
        ["/Home/SelectBoosters"] = ["/PowerPurchase"],
        ["/Pause/SelectBoosters"] = ["/PowerPurchase"],
        ["/PropsNotEnough/Magnifier"] = ["/Store", "/BundleSuccess"],
        ["/PropsNotEnough/Magnet"] = ["/Store", "/BundleSuccess"],
        ["/PowerPurchase"] = ["/Store", "/BundleSuccess"],
        ["/ChargingBundleDialog"] = ["/MarketPage", "/BundleSuccess"],
        ["/RemoveAdDialog"] = ["/BundleSuccess"],
        ["/Store"] = ["/MarketPage", "/BundleSuccess"],
        ["/MarketPage"] = ["/BundleSuccess"],

        // Nothing in the game opens these.
        ["/PackUnlock"] = ["/NewPack"],
        ["/NewPack"] = ["/NewPack/SelectBoosters"],
        ["/LevelClear"] = ["/LevelClear/SelectBoosters"],
        ["/PigBankSnap"] = [],
    };

    /// <summary>What the same screens open only for a player who has come far enough for interstitials, boosters and the hat.</summary>
    private static readonly string[] _laterLeads =
        ["/AdLoading", "/RemoveAdDialog", "/PropsNotEnough/Magnet", "/ChargingBundleDialog", "/Instructions/WizardHat1"];

    [Fact]
    public void Every_path_in_the_code_stands_in_the_table()
    {
        string[] listed = [.. _leads.Keys, .. _leads.Values.SelectMany(paths => paths), .. _laterLeads];
        var constants = from type in typeof(Router).Assembly.GetTypes()
                        from field in type.GetRuntimeFields()
                        where field.IsLiteral && $"{field.GetRawConstantValue()}".StartsWith('/')
                        select $@"(?:{type.Name}\.)?{field.Name}";

        // A path may reach the router by way of a constant or a parameter. So each text counts that begins as a path does, or with the
        // constant of one; only the end of a path is none.
        var anyPath = """(?<!EndsWith\()"((?:\{(?:CONSTANTS)\})?/[A-Z{:][^"?]*)""".Replace("CONSTANTS", string.Join('|', constants));
        ContentWalkTests.AssertAllKnown(anyPath, IsListed, "Note in RouteWalkTests which screen opens", "Game", "Content");

        bool IsListed(string path)
        {
            var filledIn = Regex.Replace(path, @":?\{[^}]*\}?|:\w+", ".+");
            return listed.Any(known => Regex.IsMatch(known, $"^{filledIn}$"));
        }
    }

    [Theory]
    [InlineData("/GuideGameB", 1)]
    [InlineData("/MainGame", 30)]
    [InlineData("/Home", 30)]
    public void A_scene_has_a_route_to_wherever_its_screens_lead(string root, int level)
    {
        using var game = root == "/Home" ? Playthrough.AtHome(level) : Playthrough.InLevel(level);
        game.Run();
        List<string> reached = [root, .. level > 1 ? _laterLeads : []];

        for (var next = 0; next < reached.Count; next++)
            reached.AddRange([.. _leads.GetValueOrDefault(reached[next], []).Except(reached)]);

        Assert.All(reached, path => Assert.True(Sight.Router!.HasRoute(path), $"{game.Scene} has no route to {path}."));
    }
}
