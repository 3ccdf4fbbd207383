/*
 * Waits for the next focus gain after a call, sends one event and unsubscribes. Call it before the
 * ad can take the focus: a loss that came earlier is not seen, and the event then says "False".
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Reporting;

/// <summary>Reports, when the game next gains the focus, whether a shown ad had really taken it.</summary>
public static class FocusAnalysisUtils
{
    public static void SendEventWhenFocusAfterShowAd(IFullScreenAd fullScreenAd)
    {
        var switchedToAd = false;
        // Each call has its own flag and handler, so overlapping calls report separately.
        MediationBehavior.Instance.FocusChangedEvent += OnFocusChanged;

        void OnFocusChanged(bool focused)
        {
            switchedToAd |= !focused;
            if (!focused)
                return;
            // Unsubscribing comes first, so the handler cannot report twice.
            MediationBehavior.Instance.FocusChangedEvent -= OnFocusChanged;
            AnalysisModule.SendEvent("lib_ad_game_focused", new()
            {
                { "ad_style", (int)fullScreenAd.ReqParam.Style },
                { "switch_to_ad_activity", $"{switchedToAd}" },
            });
        }
    }
}
