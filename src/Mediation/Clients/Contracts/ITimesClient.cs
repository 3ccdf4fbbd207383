using Vantrel.Mediation.Clients.Callbacks;

namespace Vantrel.Mediation.Clients.Contracts;

/// <summary>A client that was made for one request.</summary>
public interface ITimesClient : IAdClient, IAdBiddingEvent, IAdLoadEvent;
