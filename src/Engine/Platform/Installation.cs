/*
 * Current gives the host's record, which Load takes from installation.json. Load compares the
 * stored version with the platform's and writes the file only when they differ, so an ordinary
 * start leaves both times untouched.
 */
namespace Vantrel.Engine.Platform;

/// <summary>When the game first ran in this data directory, and when its version last changed. Times are Unix milliseconds.</summary>
public sealed class Installation
{
    private static readonly HostLocal<Installation> _current = new(Load);

    public static Installation Current => _current.Value;

    [Stored("firstInstallTime")] public long FirstInstallTime { get; private set; }
    [Stored("lastUpdateTime")] public long LastUpdateTime { get; private set; }
    [Stored("firstVersionCode")] public int FirstVersionCode { get; private set; }
    [Stored("version")] private string Version { get; set; } = "";

    private static Installation Load()
    {
        var platform = Machine.Current;
        // Read once, so that a record created and stamped in the same call carries one time in
        // both fields.
        var now = (long)(Clock.UtcNow - DateTime.UnixEpoch).TotalMilliseconds;
        var file = new JsonFile<Installation>(
            "installation.json",
            () => new() { FirstInstallTime = now, FirstVersionCode = platform.VersionCode });
        // Name and code both count, as in "1.0.0 (100)": a new code alone is an update.
        var version = $"{platform.Version} ({platform.VersionCode})";
        if (file.Data.Version != version)
        {
            file.Data.Version = version;
            file.Data.LastUpdateTime = now;
            file.Save();
        }
        return file.Data;
    }
}
