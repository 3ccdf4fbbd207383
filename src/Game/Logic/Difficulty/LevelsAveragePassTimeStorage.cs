using Vantrel.Game.Core.Records;
using Vantrel.Game.Model.Layers;

namespace Vantrel.Game.Logic.Difficulty;

/// <summary>The times in a file of their own. The game keeps them in the group record instead.</summary>
public sealed class LevelsAveragePassTimeStorage : ScriptableStorage<LevelsAveragePassTime>;
