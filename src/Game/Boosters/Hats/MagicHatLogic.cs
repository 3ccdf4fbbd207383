using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Boosters.Hats;

/// <summary>The first form of the wizard hat. It keeps its place among the boosters, but never plays.</summary>
public sealed class MagicHatLogic(MagicHatSettings settings) : IBoosterPlay
{
    public bool Enable { get; set; } = true;
    public MagicHatSettings Settings => settings;

    public Task OnPlayAsync(BoosterUsage usage, CancellationToken cancellationToken) => Task.CompletedTask;
}
