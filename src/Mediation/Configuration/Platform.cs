namespace Vantrel.Mediation.Configuration;

/// <summary>The ad networks, under the numbers that the configuration and the plug-in use.</summary>
public enum Platform
{
    CoreFramework = 0,
    Facebook = 50001,
    Admob = 50002,
    Applovin = 50027,
    Aps = 50030,
    Adx = 50025,
}

/// <summary>Only running networks are asked for ads.</summary>
public enum PlatformStatus { Running, Paused, Discard }
