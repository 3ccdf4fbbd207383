/*
 * Adds an optional scene to the bar's data; null means that none is loaded.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Packs;

public sealed class PackOpenCongratulationProvision : BarProvision
{
    public string? SceneReference { get; set; }
}
