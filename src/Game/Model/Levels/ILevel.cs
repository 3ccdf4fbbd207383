using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Levels;

/// <summary>What the rules need to know about a level.</summary>
public interface ILevel : IIdentifiable
{
    int Length { get; }
    int Width { get; }

    /// <summary>The number of groups of equal items.</summary>
    int PairMatchNum { get; }

    /// <summary>The number of items in a group.</summary>
    int MatchRequiredNum { get; }

    /// <summary>The countdown in seconds.</summary>
    int Duration { get; }
}
