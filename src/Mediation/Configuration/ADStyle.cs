namespace Vantrel.Mediation.Configuration;

/// <summary>The ad formats. The numbers travel to the plug-in and into the table of loaded ads.</summary>
public enum ADStyle
{
    UnKnown = -1,
    Banner = 0,
    Interstitial = 1,
    Reward = 2,
}
