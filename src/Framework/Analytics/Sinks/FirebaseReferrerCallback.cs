/*
 * Takes the outcome of the install referrer request: a success goes through MainThread.Run and
 * becomes one event whose parameters hold at most 100 characters each, while an error is only
 * logged.
 */
using Vantrel.Framework.Kernel.Reporting;
using Vantrel.Framework.Sdks;

namespace Vantrel.Framework.Analytics.Sinks;

/// <summary>Turns the install referrer, which may arrive on any thread, into an event.</summary>
internal sealed class FirebaseReferrerCallback(IAnalysis analysis, ILogger logger)
{
    private const int LongestParameter = 100;

    public void OnSuccess(string referrer) => MainThread.Run(() =>
    {
        logger.Info("ANDROID_CALLBACK : Success : " + referrer);
        // A referrer of 250 characters gives referrer_0 and referrer_1 with 100 each and
        // referrer_2 with 50.
        var pieces = referrer.Chunk(LongestParameter).Select((piece, index) => new EventParameter($"referrer_{index}", new string(piece)));
        analysis.SendEvent("analysis_referrer", [.. pieces]);
    });

    public void OnError(string errorMessage) => logger.Error("ANDROID_CALLBACK : Error   : " + errorMessage);
}
