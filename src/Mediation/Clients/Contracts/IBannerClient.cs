/*
 * Joins the one-request client, with its bid and load events, to watching banners by unit.
 */
using Vantrel.Mediation.Clients.Callbacks;

namespace Vantrel.Mediation.Clients.Contracts;

public interface IBannerClient : ITimesClient, IWatchable<IBannerCallback>;
