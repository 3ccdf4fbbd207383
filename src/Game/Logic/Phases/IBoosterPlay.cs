using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Logic.Phases;

/// <summary>The items have landed, and the boosters act one after the other.</summary>
public interface IBoosterPlay : ILogic
{
    Task OnPlayAsync(BoosterUsage usage, CancellationToken cancellationToken);
}
