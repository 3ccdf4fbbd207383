/*
 * Builds a CsV11Logic for CsV11 loads; a CsV10 load gets null.
 */
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Requests.Strategies.Producers;

public sealed class CsV11LogicProducer()
    : LogicProducer(ConcurrentMode.CsV11, (parameter, transformer) => new CsV11Logic(parameter, transformer));
