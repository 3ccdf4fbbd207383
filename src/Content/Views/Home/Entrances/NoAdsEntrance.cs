using Vantrel.Game.Screens.HomePage;
using Vantrel.Game.Shop;

namespace Vantrel.Content.Views.Home.Entrances;

/// <summary>The entrance of the offer to remove ads, with the time for which it still stands.</summary>
internal static class NoAdsEntrance
{
    private const float Radius = EntranceLook.Radius;

    public static void AddTo(HomeScreen home)
    {
        var button = home.Entrances.Tappable("RemoveAds", 948, 1100, 2 * Radius, 2 * Radius);
        button.AsEntrance("NoAds", "No Ads", Tone.Red).Ring.FillAmount = 1;
        var timer = button.Node.Add(new AdsTimer { TimerTexts = [button.Face.Label("00:00:00", Radius, Radius + 132, 32).AsClock()] });
        button.OnClick(timer.ShowRemoveAdDialog);
        home.Entrances.Add(new RemoveAdsEntrance { AdsObject = button.Node });
    }
}
