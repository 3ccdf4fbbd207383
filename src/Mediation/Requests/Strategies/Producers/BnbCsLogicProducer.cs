/*
 * Builds a BnbCsLogic for CsMax loads and returns null for others.
 */
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Requests.Strategies.Producers;

public sealed class BnbCsLogicProducer()
    : LogicProducer(ConcurrentMode.CsMax, (parameter, transformer) => new BnbCsLogic(parameter, transformer));
