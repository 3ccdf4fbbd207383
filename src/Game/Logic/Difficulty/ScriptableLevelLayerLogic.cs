/*
 * Connects the layer logic to storage: the logic created here raises the same event object that
 * OnEnable binds to Save, so a calculated layer is committed without the logic knowing of the
 * storage.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Registers;

namespace Vantrel.Game.Logic.Difficulty;

/// <summary>Makes the layer logic with the stored layer, and stores each layer that it calculates.</summary>
public sealed class ScriptableLevelLayerLogic : ScriptableLogic
{
    public required ScriptableLevelLayerRule LevelLayerRule { get; set; }

    public required IntReactiveChannel LevelChannel { get; set; }

    public required GroupSlice Storage { get; set; }

    public GameEvent<string> CalculateLayerEvent { get; } = new();

    protected override void OnEnable() => CalculateLayerEvent.Bind(Save);

    public override ILogic CreateLogic()
    {
        var logic = new LevelLayerLogic(LevelLayerRule.CreateRule(), LevelChannel) { CalculateLayerEvent = CalculateLayerEvent };
        // A new logic starts with Enable false, so the stored layer waits in its cache until the
        // logic is switched on.
        SetGroup(logic);
        return logic;
    }

    public void SetGroup(LevelLayerLogic logic) => logic.ChooseLevelLayer(Storage.Data);

    public void Save(string layer) => Storage.Commit(layer);
}
