/*
 * Loads the coin drop's template and points its timeline at the bar from the provision.
 */
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Pig;

public sealed class PigBankCongratulationLoader(PigBankCongratulationProvision provision)
    : CongratulationLoader<PigBankCongratulationProvision>(provision, lingerSeconds: 3), IPigBankCongratulationLoader
{
    protected override void Bind(Node instance)
    {
        var bindings = Provision.TimelineBindingProvider;
        // Removes entries with the bar's id before adding one, so that repeated binding leaves a
        // single, current reference.
        bindings?.References.RemoveAll(reference => reference.Id == ProgressFillAnimation.BarReference);
        bindings?.References.Add(new(ProgressFillAnimation.BarReference, Provision.ProgressBar));
        ProvideTimelineBinding(instance, bindings);
    }
}
