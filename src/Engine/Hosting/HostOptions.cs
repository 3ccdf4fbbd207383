namespace Vantrel.Engine.Hosting;

/// <summary>What a host needs to know about the machine that it runs on.</summary>
public sealed record HostOptions(string DataDirectory, string CacheDirectory, ITimeSource Time, int Seed)
{
    /// <summary>The environment variable that moves the user's cache folder.</summary>
    public const string CacheVariable = "XDG_CACHE_HOME";

    /// <summary>Where things that were computed once are kept. It may be deleted at any time.</summary>
    public static string UserCacheDirectory => Path.Combine(UserCacheRoot(), "Vantrel");

    private static string UserCacheRoot()
    {
        if (Environment.GetEnvironmentVariable(CacheVariable) is { Length: > 0 } chosen)
            return chosen;
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile, Environment.SpecialFolderOption.DoNotVerify);
        if (OperatingSystem.IsWindows())
            return Path.GetTempPath();
        if (OperatingSystem.IsMacOS())
            return Path.Combine(home, "Library", "Caches");
        return Path.Combine(home, ".cache");
    }
}
