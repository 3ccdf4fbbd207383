/*
 * Builds a CsV10Logic for CsV10 loads; a CsV11 load gets null.
 */
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Requests.Strategies.Producers;

public sealed class CsV10LogicProducer()
    : LogicProducer(ConcurrentMode.CsV10, (parameter, transformer) => new CsV10Logic(parameter, transformer));
