using Vantrel.Game.Core.Records;
using Vantrel.Game.Model.Layers;

namespace Vantrel.Game.Logic.Difficulty;

/// <summary>The group's name in a file of its own. The game keeps it in the group record instead.</summary>
public sealed class DynamicDifficultyGroupStorage : ScriptableStorage<DynamicDifficultyGroup>;
