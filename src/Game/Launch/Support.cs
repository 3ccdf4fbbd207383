namespace Vantrel.Game.Launch;

public static class Support
{
    /// <summary>A start-up hook; it has run by the time that loading completes the registrations.</summary>
    public static void Init() => Program.SetLegacySupport(new LegacyProvider());
}
