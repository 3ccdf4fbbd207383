using System.Text;
using Vantrel.Foundation.Logging;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Tracing;

/// <summary>The mediation's log. It writes only in debug mode, or once a debug command has switched it on.</summary>
public static class L
{
    /// <summary>Marks a trace line about a step inside a load.</summary>
    public const string In = "In";

    /// <summary>Marks a trace line about a load's result, or about what a shown ad does.</summary>
    public const string Out = "Out";

    private static readonly HostLocal<bool> _showLog = new(() => false);
    private static readonly HostLocal<ITaggedLogger> _logger =
        new(() => new LogBuilder(() => [new LogCatAdapter2("Mediation", "::")]).BuildLogger());

    public static bool ShowLog() => CorvaneMediation.Instance.IsDebugMode() || _showLog.Value;

    public static void ForceShowLog()
    {
        if (!CorvaneMediation.Instance.IsDebugMode())
            _showLog.Value = true;
    }

    private static ITaggedLogger? Writer => ShowLog() ? _logger.Value : null;

    public static void D(string message) => Writer?.D("d", message);

    public static void I(string message) => Writer?.I("d", message);

    public static void W(string message) => Writer?.W("d", message);

    public static void E(string message) => Writer?.E("e", message);

    /// <summary>Writes one line of the trace by which a request can be followed from its start to the ad's close.</summary>
    public static void Do(
        string action, string behavior, RequestParameter? reqParam, AdParameter? adParam = null,
        double value = 0, AdValue? adValue = null, IAdErrorClient? errorClient = null) =>
        Writer?.I("ads", reqParam is null
            ? $"{action}: ==> {behavior} request param is null."
            : $"{action}: ==> {behavior} # {{ {Describe(reqParam, adParam, value, adValue, errorClient)}. }}");

    private static StringBuilder Describe(
        RequestParameter request, AdParameter? source, double value, AdValue? adValue, IAdErrorClient? error)
    {
        var line = new StringBuilder($"Id={request.RequestKey}, PlacementId={request.PlacementId}, Format={request.Style}");
        if (request.Controller != MediationController.Empty)
            line.Append($", LoadMethod={request.Controller.Concurrent}");
        if (source is not null)
        {
            line.Append($", Step={source.AdStep}, Platform={source.Platform}, SdkAppId={source.SdkAppID}");
            line.Append($", SdkUnitId={source.SdkUnitId}, ReqSdkUnitId={source.ReqSdkUnitId}");
        }
        line.Append($", Value={(value > 0 || source is null ? value : source.ECpm)}");
        if (adValue is not null)
            line.Append($", AdValue=[{adValue}]");
        return error is null ? line : line.Append($", Error=[{error}]");
    }
}
