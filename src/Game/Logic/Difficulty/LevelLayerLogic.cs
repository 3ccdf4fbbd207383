/*
 * Each value of the level channel runs OnLevelNext: a pending return to the default layer comes
 * first, then a remembered choice, then the rule's new one, so the latest wins. Enable decides
 * whether ChooseLevelLayer switches the tables or only fills the cache. ScriptableLevelLayerLogic
 * builds the logic, gives it the stored layer and shares its own event with it, so each calculated
 * layer reaches Save.
 */
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Logic.Difficulty;

/// <summary>
/// Switches the level tables to the layer that a rule has chosen. While it is switched off it only remembers the choice,
/// and goes back to the default layer at the next level.
/// </summary>
public sealed class LevelLayerLogic(ILevelLayerRule rule, IntReactiveChannel levelChannel) : IRegister
{
    private string? _levelLayerCache;
    private bool _resetLevelLayer;

    public GameEvent<string> CalculateLayerEvent { get; init; } = new();

    public bool Enable
    {
        get;
        set
        {
            // The field is set before the call because ApplyCache and ChooseLevelLayer read
            // Enable.
            field = value;
            OnEnableChange(value);
        }
    }

    public void OnEnableChange(bool enable)
    {
        if (enable)
        {
            // Switching back on before the next level cancels the pending reset, so the tables
            // stay as they are unless a choice was cached.
            DequeueResetLevelLayer();
            ApplyCache();
        }
        else
        {
            EnqueueResetLevelLayer();
        }
    }

    public void EnqueueResetLevelLayer() => _resetLevelLayer = true;

    public void DequeueResetLevelLayer() => _resetLevelLayer = false;

    private void ApplyCache()
    {
        // Without this check ChooseLevelLayer would put the layer back in the cache, and the last
        // line would then erase it.
        if (!Enable)
            return;
        ChooseLevelLayer(_levelLayerCache);
        _levelLayerCache = null;
    }

    public IDisposable OnRegister() => Disposable.Combine(
        rule.Register(Broker.Default),
        levelChannel.ReactiveProperty.Subscribe(OnLevelNext));

    public void OnLevelNext(int levelId)
    {
        HandleLevelLayerReset();
        ApplyCache();
        if (!rule.IsCheckLevel(levelId) || rule.CalculateLayer() is not { Length: > 0 } layer)
            return;
        // This happens while switched off too: if the rule gives "B", the event fires with "B",
        // but the tables wait in their old layer until Enable turns true.
        CalculateLayerEvent.Invoke(layer);
        ChooseLevelLayer(layer);
    }

    public void HandleLevelLayerReset()
    {
        if (_resetLevelLayer)
            SwitchTables(LevelLayer.Default);
        DequeueResetLevelLayer();
    }

    public void ChooseLevelLayer(string? layer)
    {
        if (string.IsNullOrEmpty(layer))
            return;
        if (!Enable)
        {
            _levelLayerCache = layer;
            return;
        }

        SwitchTables(layer);
        Tracker.SetUserProperty("u_level_layer2_1", layer);
    }

    private static void SwitchTables(string layer)
    {
        Logger.Log($"ChooseLevelLayer {layer}");
        Database.Resolve<LevelData>().ChooseLevelLayer(layer);
    }
}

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
        // Enable is still false here, so the stored layer only goes into the cache.
        SetGroup(logic);
        return logic;
    }

    public void SetGroup(LevelLayerLogic logic) => logic.ChooseLevelLayer(Storage.Data);

    public void Save(string layer) => Storage.Commit(layer);
}
