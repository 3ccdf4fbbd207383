/*
 * Builds a ParallelLogic for loads in Parallel mode and returns null for others.
 */
using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Requests.Strategies.Producers;

public sealed class ParallelLogicProducer()
    : LogicProducer(ConcurrentMode.Parallel, (parameter, transformer) => new ParallelLogic(parameter, transformer));
