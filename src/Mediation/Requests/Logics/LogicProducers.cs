/*
 * Pairs each supported concurrent mode with a delegate that builds its logic. A load can be
 * offered to the producers one by one: the one whose mode equals the controller's creates the
 * logic, and the others return null. The concrete producers add no behaviour, only the two
 * arguments for the base constructor.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Logics;

/// <summary>Offers a logic for a load, or none when the load's mode is not its own.</summary>
public interface ILogicProducer
{
    IControllerLogic? ProductLogic(RequestParameter parameter, IRequestTransformer transformer);
}

/// <summary>Creates the logic of one mode, for the loads that are configured with that mode.</summary>
public abstract class LogicProducer(ConcurrentMode mode, Func<RequestParameter, IRequestTransformer, IControllerLogic> create)
    : ILogicProducer
{
    /// <summary>
    /// Modes are compared for equality, so a CsV11 load gets null from the CsV10 producer. Each
    /// matching call runs the delegate and builds a new logic.
    /// </summary>
    public IControllerLogic? ProductLogic(RequestParameter parameter, IRequestTransformer transformer) =>
        parameter.Controller.Concurrent == mode ? create(parameter, transformer) : null;
}

/// <summary>
/// Takes BiddingNonBidding alone; for a mode that no producer names it returns null as well.
/// </summary>
public sealed class BnbLogicProducer()
    : LogicProducer(ConcurrentMode.BiddingNonBidding, (parameter, transformer) => new BnbLogic(parameter, transformer));

public sealed class BnbCsLogicProducer()
    : LogicProducer(ConcurrentMode.CsMax, (parameter, transformer) => new BnbCsLogic(parameter, transformer));

public sealed class CsMaxV5LogicProducer()
    : LogicProducer(ConcurrentMode.CsMaxV5, (parameter, transformer) => new CsMaxV5Logic(parameter, transformer));

public sealed class CsMaxV7LogicProducer()
    : LogicProducer(ConcurrentMode.CsMaxV7, (parameter, transformer) => new CsMaxV7Logic(parameter, transformer));

public sealed class CsV10LogicProducer()
    : LogicProducer(ConcurrentMode.CsV10, (parameter, transformer) => new CsV10Logic(parameter, transformer));

public sealed class CsV11LogicProducer()
    : LogicProducer(ConcurrentMode.CsV11, (parameter, transformer) => new CsV11Logic(parameter, transformer));

public sealed class ParallelLogicProducer()
    : LogicProducer(ConcurrentMode.Parallel, (parameter, transformer) => new ParallelLogic(parameter, transformer));
