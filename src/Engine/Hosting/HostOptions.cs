namespace Vantrel.Engine.Hosting;

/// <summary>What a host needs to know about the machine that it runs on.</summary>
public sealed record HostOptions(string DataDirectory, string CacheDirectory, ITimeSource Time, int Seed)
{
    /// <summary>Where things that were computed once are kept. It may be deleted at any time.</summary>
    public static string UserCacheDirectory => Path.Combine(UserCacheRoot(), "Vantrel");

    private static string UserCacheRoot()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile, Environment.SpecialFolderOption.DoNotVerify);
        if (OperatingSystem.IsWindows())
            return Path.GetTempPath();
        if (OperatingSystem.IsMacOS())
            return Path.Combine(home, "Library", "Caches");
        return Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } chosen ? chosen : Path.Combine(home, ".cache");
    }
}
