/*
 * Gives analytics one shared logger and a fixed layout for its lines. The Firebase, Facebook and
 * Adjust loggers are each built over AnalysisLogger.Instance with their own name and setting. The
 * extension methods work on any ILogger: what a sink sent or set goes out through Info, and what
 * it did not send or set goes out through Warn with the reason.
 */
using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.Analytics;

/// <summary>The logger of analytics, through which those of the sinks write too.</summary>
internal sealed class AnalysisLogger() : ModuleLogger("D_ANALYSIS", LevelOf<AnalysisSetting>())
{
    private static readonly HostLocal<ILogger> _instance = new(() => new AnalysisLogger());

    public static ILogger Instance => _instance.Value;
}

internal sealed class FirebaseLogger(ServiceSetting? setting) : LoggerBase(AnalysisLogger.Instance, "FIREBASE", setting);

internal sealed class FacebookLogger(ServiceSetting? setting) : LoggerBase(AnalysisLogger.Instance, "FACEBOOK", setting);

internal sealed class AdjustLogger(ServiceSetting? setting) : LoggerBase(AnalysisLogger.Instance, "ADJUST", setting);

/// <summary>The lines that tell what a sink did with what it was given, in columns.</summary>
internal static class AnalysisLogExtension
{
    /// <summary>
    /// The width -16 pads on the right: EVENT_SEND gets six spaces and EVENT_NO_SEND three, so
    /// their colons line up.
    /// </summary>
    public static void LogEvent(this ILogger logger, EventInfo eventInfo) => logger.Info($"{"EVENT_SEND",-16} : {eventInfo}");

    public static void LogEventNoSend(this ILogger logger, string eventName, string message) =>
        logger.Warn($"{"EVENT_NO_SEND",-16} : {eventName} => {message}");

    public static void LogUserProperty(this ILogger logger, PropertyInfo property) =>
        logger.Info(Line("USER_PROPERTY_SET", property.Key, property.Value));

    public static void LogUserPropertyNoSet(this ILogger logger, string propertyName, string message) =>
        logger.Warn(Line("USER_PROPERTY_NO_SET", propertyName, message));

    public static void LogCrashKey(this ILogger logger, CrashKey crashKey) =>
        logger.Info(Line("CRASH_KEY_SET", crashKey.Key, crashKey.Value));

    public static void LogCrashKeyNoSet(this ILogger logger, string crashKeyName, string message) =>
        logger.Warn(Line("CRASH_KEY_NO_SET", crashKeyName, message));

    /// <summary>
    /// Has no detail part and so does not use Line; its width must stay equal to the one there to
    /// keep the column.
    /// </summary>
    public static void LogCrashUserId(this ILogger logger, string identifier) => logger.Info($"{"CRASH_USER_ID_SET",-20} : {identifier}");

    public static void LogCrashUserIdNoSet(this ILogger logger, string identifier, string message) =>
        logger.Warn(Line("CRASH_USER_ID_NO_SET", identifier, message));

    /// <summary>
    /// USER_PROPERTY_NO_SET and CRASH_USER_ID_NO_SET fill the 20 characters exactly. A longer kind
    /// would not be cut, but would push its colon out of the column.
    /// </summary>
    private static string Line(string kind, string subject, string detail) => $"{kind,-20} : {subject} => {detail}";
}
