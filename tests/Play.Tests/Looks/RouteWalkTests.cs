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
            "/RewardPanel/StarChest", "/Home/MagicRace/Open", "/Home/MagicRace/Progress", "/ComposeBundleDialog", "/RecallBundleDialog",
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
    };

    /// <summary>What the same screens open only for a player who has come far enough for interstitials, boosters and the hat.</summary>
    private static readonly string[] _laterLeads =
        ["/AdLoading", "/RemoveAdDialog", "/PropsNotEnough/Magnet", "/ChargingBundleDialog", "/Instructions/WizardHat1"];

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
