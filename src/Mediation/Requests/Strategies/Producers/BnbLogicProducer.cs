/*
 * Builds a BnbLogic for BiddingNonBidding loads only; other modes get null.
 */
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Requests.Strategies.Producers;

public sealed class BnbLogicProducer()
    : LogicProducer(ConcurrentMode.BiddingNonBidding, (parameter, transformer) => new BnbLogic(parameter, transformer));
