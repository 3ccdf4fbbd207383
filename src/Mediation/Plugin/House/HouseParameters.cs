/*
 * Answers the parameter queries that a mobile plug-in would answer, from fixed values and what the
 * desktop reports.
 */
using Vantrel.Mediation.Runtime;
using static Vantrel.Mediation.Plugin.PluginManagerHelper;

namespace Vantrel.Mediation.Plugin.House;

/// <summary>The plug-in's parameters on a desktop.</summary>
internal static class HouseParameters
{
    /// <summary>
    /// HouseAdPlugin asks here only when no value has been set for the pair. Any key of the margins
    /// group gives zero margins, a game not resumed yet gives the time 0, and an unknown pair gives
    /// null.
    /// </summary>
    public static string? Read(string groupId, string key) => (groupId, key) switch
    {
        (ConfigurationGroup, AdaptiveBannerKey) => "false",
        (ConfigurationGroup, ResumedTimeKey) => $"{(App.ResumedAt is { } resumed ? Clock.ToUnixMilliseconds(resumed) : 0)}",
        (MarginsGroup, _) => "0,0,0,0",
        (DeviceGroup, DeviceKey) => Describe(Machine.Current, Installation.Current),
        _ => null,
    };

    /// <summary>
    /// The member names are the keys that DeviceMirror reads, so both must change together.
    /// </summary>
    private static string Describe(IPlatform machine, Installation installation) => MediationJson.Write(new
    {
        device_brand = machine.Brand,
        device_model = machine.Model,
        device_vname = machine.OsText,
        device_vcode = Environment.OSVersion.Version.Major,
        device_id = machine.DeviceId,
        ad_id = "",
        app_vcode = machine.VersionCode,
        app_first_install_time = installation.FirstInstallTime,
        app_last_update_time = installation.LastUpdateTime,
    });
}
