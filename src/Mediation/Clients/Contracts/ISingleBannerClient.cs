/*
 * Joins the shared client, with its load callbacks, to watching banners by unit.
 */
using Vantrel.Mediation.Clients.Callbacks;

namespace Vantrel.Mediation.Clients.Contracts;

public interface ISingleBannerClient : ISingleClient, IWatchable<IBannerCallback>;
