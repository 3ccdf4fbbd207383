/*
 * Loads the piggy bank's dialog, and declares the provision it reads and the provider for it. The
 * loader takes the anchor's parent as its own, so the dialog becomes the anchor's sibling and not
 * its child.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Pig;

public interface IPigBankOpenCongratulationLoader : ICongratulationLoader;

/// <summary>Puts the dialog beside the anchor, and so above all other celebrations.</summary>
public sealed class PigBankOpenCongratulationLoader(PigBankOpenCongratulationProvision provision)
    : CongratulationLoader<PigBankOpenCongratulationProvision>(provision, lingerSeconds: 3), IPigBankOpenCongratulationLoader
{
    /// <summary>
    /// Without an anchor this is null.
    /// </summary>
    protected override Node? Parent => Provision.LoadAnchor?.Parent;

    protected override void Bind(Node instance) { }
}

public sealed class PigBankOpenCongratulationProvision : ProvisionBase;

public sealed class PigBankOpenCongratulationProvider : TemplateProvider<PigBankOpenCongratulationProvision>;
