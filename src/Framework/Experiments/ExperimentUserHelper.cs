/*
 * Decides whether a player is new by comparing the running version with the one recorded at the
 * first run. Install has to finish before IsNewUser is asked, because the flag is false until
 * then.
 */
using Vantrel.Foundation.Archiving;
using Vantrel.Foundation.Archiving.Objects;
using Vantrel.Framework.Analytics;

namespace Vantrel.Framework.Experiments;

/// <summary>Tells new players from those who came with an update.</summary>
internal static class ExperimentUserHelper
{
    private const string LegacyVersionKey = "lib_first_install_ver";

    private static readonly HostLocal<bool> _isNewByRecord = new(() => false);

    /// <summary>Whether the first version that ran here is the running one.</summary>
    private static bool NewUserByLibRecord { get => _isNewByRecord.Value; set => _isNewByRecord.Value = value; }

    public static async Task Install()
    {
        var archive = await Archives.GetArchiveAsync<IJsonArchive<LibraryMeta>>("exp_install_meta");
        if (archive.MemoryValue is not { } meta)
        {
            // Without a record, the version under the old preference key is carried over, or else
            // the running one is taken. The key is deleted after the awaited save, so a save that
            // throws leaves it in place.
            archive.Value = meta = new(Prefs.Default.GetText(LegacyVersionKey, Machine.Current.Version));
            await archive.Save();
            Prefs.Default.Delete(LegacyVersionKey);
        }
        NewUserByLibRecord = meta.InstallVersion == Machine.Current.Version;
    }

    /// <summary>
    /// Both sources must agree; a single no makes the player an old one.
    /// </summary>
    public static bool IsNewUser() => UserProfile.IsNewInstallUser() && NewUserByLibRecord;

    private sealed record LibraryMeta([property: Stored("installVersion")] string InstallVersion);
}
