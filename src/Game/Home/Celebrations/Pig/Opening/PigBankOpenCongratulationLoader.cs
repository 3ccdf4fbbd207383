using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Pig.Opening;

/// <summary>Puts the dialog beside the anchor, and so above all other celebrations.</summary>
public sealed class PigBankOpenCongratulationLoader(PigBankOpenCongratulationProvision provision)
    : CongratulationLoader<PigBankOpenCongratulationProvision>(provision, lingerSeconds: 3), IPigBankOpenCongratulationLoader
{
    protected override Node? Parent => Provision.LoadAnchor?.Parent;

    protected override void Bind(Node instance) { }
}
