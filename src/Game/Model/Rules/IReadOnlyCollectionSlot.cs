using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Rules;

public interface IReadOnlyCollectionSlot
{
    int CollectedCount { get; }
    int Capacity { get; }

    /// <summary>The fullest the bar has been in this play, not counting inserts that completed a set.</summary>
    int MaxCollectedCount { get; }

    IReadOnlyCollection<ICollectable> CreateSnapshot();
}
