using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.Levels;

namespace Vantrel.Game.Session;

/// <summary>What the debug tools put in place of the next level and its items, for one game.</summary>
public sealed class DebugModels
{
    public DebugLevel? Level { get; set; }

    public EntityFactory? EntityFactory { get; set; }
}
