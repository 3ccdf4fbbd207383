/*
 * Extends a step's provision with an optional source of timeline bindings.
 */
namespace Vantrel.Game.Home.Flows.Provisions;

public abstract class CongratulationProvisionBase : ProvisionBase
{
    public TimelineBindingProvider? TimelineBindingProvider { get; set; }
}
