namespace Vantrel.Game.Launch;

public static class Support
{
    /// <summary>A start-up hook. It runs before <see cref="Program.Main"/>, which needs the provider that it sets.</summary>
    public static void Init() => Program.SetLegacySupport(new LegacyProvider());
}
