/*
 * Maps a format to its lower-case name; UnKnown and undefined numbers give "", which
 * MaxDynamicBidsRateKey turns into null.
 */
namespace Vantrel.Mediation.Configuration;

/// <summary>The formats' names in analytics events.</summary>
public static class ADStyleName
{
    public static string StyleName(this ADStyle adStyle) => adStyle switch
    {
        ADStyle.Banner => "banner",
        ADStyle.Interstitial => "interstitial",
        ADStyle.Reward => "reward",
        _ => "",
    };
}
