using Vantrel.Mediation.Records;
using Vantrel.Mediation.Records.Revenue;

namespace Vantrel.Mediation.Clients.Callbacks;

/// <summary>Hears what a shown ad does.</summary>
public interface IMediationAdCallback
{
    void OnAdPaid(AdValue adValue, ExtraParams? extraParams);
    void OnAdImpression();
    void OnAdClicked();
}
