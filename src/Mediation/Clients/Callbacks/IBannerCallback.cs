/*
 * Adds the opening and closing of a banner's detail view to the reports common to all ads.
 */
namespace Vantrel.Mediation.Clients.Callbacks;

public interface IBannerCallback : IMediationAdCallback
{
    void OnAdDetailOpened();
    void OnAdDetailClosed();
}
