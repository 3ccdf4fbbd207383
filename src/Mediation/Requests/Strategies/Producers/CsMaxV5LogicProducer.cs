/*
 * Builds a CsMaxV5Logic when the load's mode is CsMaxV5, otherwise returns null.
 */
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Requests.Strategies.Producers;

public sealed class CsMaxV5LogicProducer()
    : LogicProducer(ConcurrentMode.CsMaxV5, (parameter, transformer) => new CsMaxV5Logic(parameter, transformer));
