/*
 * Adds a banner's detail view, opened and closed, to the common ad reports.
 */
namespace Vantrel.Mediation.Clients.Contracts;

public interface IBannerCallback : IMediationAdCallback
{
    void OnAdDetailOpened();
    void OnAdDetailClosed();
}
