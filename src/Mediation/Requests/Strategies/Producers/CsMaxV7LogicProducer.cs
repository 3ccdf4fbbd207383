/*
 * Builds a CsMaxV7Logic when the load's mode is CsMaxV7, otherwise returns null.
 */
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Requests.Strategies.Producers;

public sealed class CsMaxV7LogicProducer()
    : LogicProducer(ConcurrentMode.CsMaxV7, (parameter, transformer) => new CsMaxV7Logic(parameter, transformer));
