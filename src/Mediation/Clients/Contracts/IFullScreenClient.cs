/*
 * Joins the one-request client, with its bid and load events, to watching full-screen ads.
 */
using Vantrel.Mediation.Clients.Callbacks;

namespace Vantrel.Mediation.Clients.Contracts;

public interface IFullScreenClient : ITimesClient, IWatchable<IFullScreenCallback>;
