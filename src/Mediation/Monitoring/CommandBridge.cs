/*
 * Turns command strings into calls on the debugger, the placement gate and the mediation. The
 * constants and the two Change methods give the strings; Execute checks scheme and authority, and
 * Run picks the action by path. Only read_mediation_config can give text back; the other commands
 * end with null.
 */
using System.Web;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Monitoring;

/// <summary>Runs debug commands such as "bk://cmd/change_ad_monitor_mode?type=1". They come only from inside the process.</summary>
public static class CommandBridge
{
    public const string ShowLog = "bk://cmd/show_log";
    public const string CsLevelIndexes = "bk://cmd/cs_level_indexes";
    public const string ReadMediationConfig = "bk://cmd/read_mediation_config";
    public const string ReloadMediationConfig = "bk://cmd/reload_mediation_config";

    /// <summary>
    /// PrefabAd, for instance, has the value 1 and gives "type=1", which Run parses back to
    /// PrefabAd.
    /// </summary>
    public static string ChangeAdMonitorMode(AdMonitorMode mode) => $"bk://cmd/change_ad_monitor_mode?type={(int)mode}";

    /// <summary>State 0 holds the placement's loads, 1 lets one through, 2 all of them.</summary>
    public static string ChangePlacementRequestState(string placementId, int state) =>
        $"bk://cmd/change_placement_request_state?placement_id={Uri.EscapeDataString(placementId)}&state={state}";

    /// <summary>Gives the command's result, if it has one. Its error is logged and never reaches the sender.</summary>
    public static string? Execute(string? command)
    {
        L.D($"CommandBridge -> Orrin receive message from android, command = [{command}]");
        if (string.IsNullOrEmpty(command))
            return command;
        string? result = null;
        // If Run throws, the assignment does not happen and the result stays null.
        if (Uri.TryCreate(command, UriKind.Absolute, out var uri) && uri is { Scheme: "bk", Authority: "cmd" })
            Log.Guard(() => result = Run(uri));
        return result;
    }

    private static string? Run(Uri command)
    {
        // Parsing undoes the escaping: a placement "a&b" travels as "a%26b" and is whole again
        // here.
        var query = HttpUtility.ParseQueryString(command.Query);
        switch (command.AbsolutePath)
        {
            case "/read_mediation_config":
                return MediationDebugger.ReadMediationConfig();
            case "/show_log":
                MediationDebugger.ForceShowLog();
                break;
            case "/change_ad_monitor_mode":
                // A missing, non-numeric or undefined type, such as 7, throws, and the guard in
                // Execute catches it.
                MediationDebugger.ChangeAdMonitorMode(int.TryParse(query["type"], out var type) && Enum.IsDefined((AdMonitorMode)type)
                    ? (AdMonitorMode)type
                    : throw new ArgumentException($"Please check {command.OriginalString} for type."));
                break;
            // Without placement_id this case does not match, and the command ends with null like
            // an unknown path.
            case "/change_placement_request_state" when query["placement_id"] is { } placementId:
                ChangeState(placementId, query["state"]);
                break;
            case "/reload_mediation_config":
                // The reload is detached, so the command does not wait for its end.
                MainThread.Run(() => CorvaneMediation.Instance.LoadMonitorConfig().Detach());
                break;
        }

        return null;
    }

    private static void ChangeState(string placementId, string? state)
    {
        // "1" resumes with forever false and "2" with forever true. A missing or other state
        // changes nothing.
        if (state == "0")
            PlacementRequestStateControl.ChangeToPauseState(placementId);
        else if (state is "1" or "2")
            PlacementRequestStateControl.ChangeToResumeState(placementId, forever: state == "2");
    }
}
