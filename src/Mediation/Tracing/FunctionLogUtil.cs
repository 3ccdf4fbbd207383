/*
 * Formats the outcome of a full-screen trigger, or its dispatch after a focus change, and passes
 * the line to Write, which logs it only in debug mode.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Tracing;

/// <summary>Debug lines about the results of full-screen triggers.</summary>
public static class FunctionLogUtil
{
    public static void LogTriggerCallback(ADStyle adStyle, string scene, bool success, long triggerTime, IAdErrorClient? errorClient)
    {
        // triggerTime must also come from GameTime.GetTimestamps, in milliseconds: 5,000 now and
        // 3,800 then give 1,200 ms.
        var costTime = GameTime.GetTimestamps() - triggerTime;
        Write($"Trigger Callback => [adStyle:{adStyle},scene:{scene},success:{success},costTime:{costTime} ms,errorClient:{errorClient}]");
    }

    public static void LogTriggerCallbackFromFocus(ADStyle adStyle, string scene) =>
        Write($"Trigger Callback will be dispatched from focus compat => [adStyle:{adStyle},scene:{scene}");

    private static void Write(string line)
    {
        // The caller has already built the text here, so the check saves the output but not the
        // formatting.
        if (CorvaneMediation.Instance.IsDebugMode())
            L.D(line);
    }
}
