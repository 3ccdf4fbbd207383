/*
 * Hands the pack's scene reference over with the bar's data. The base fills in its part first,
 * then the reference is copied to where the loader reads it.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Packs;

public sealed class PackOpenCongratulationProvider : BarProvider<PackOpenCongratulationProvision>
{
    public required string SceneReference { get; init; }

    protected override void OnProvide(PackOpenCongratulationProvision provision)
    {
        base.OnProvide(provision);
        provision.SceneReference = SceneReference;
    }
}
