namespace Vantrel.Mediation.Configuration;

/// <summary>The ad formats. The numbers travel to the plug-in and into the table of loaded ads.</summary>
public enum ADStyle
{
    UnKnown = -1,
    Banner = 0,
    Interstitial = 1,
    Reward = 2,
}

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
