using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.Logic.Difficulty;

/// <summary>Watches how the player does, and names the difficulty layer that suits them.</summary>
public interface ILevelLayerRule
{
    /// <summary>Whether the layer is to be decided when this level is reached.</summary>
    bool IsCheckLevel(int levelId);

    IDisposable Register(Broker broker);

    /// <summary>Null leaves the layer as it is.</summary>
    string? CalculateLayer();
}

/// <summary>Records how long the player takes to win, and chooses the layer by the average.</summary>
public sealed class GroupByAveragePassTime : ILevelLayerRule
{
    /// <summary>The seconds played in the level. It is read at a victory.</summary>
    public required FloatReference LevelTime { get; init; }

    /// <summary>Times are recorded only while it is on.</summary>
    public required BoolReactiveChannel RecordableChannel { get; init; }

    public int CheckLevel { get; init; }

    /// <summary>The first group that contains the average wins.</summary>
    public IReadOnlyList<AveragePassTimeGroup> AveragePassTimeGroups { get; init; } = [];

    public LevelsAveragePassTime LevelsAveragePassTime { get; set; } = new();

    public GameEvent RecordEvent { get; } = new();

    public IDisposable Register(Broker broker) => broker.Receive<Victory>().Subscribe(_ => OnGameVictory());

    private void OnGameVictory()
    {
        if (!RecordableChannel.Value)
            return;
        LevelsAveragePassTime.Record(LevelTime.Value);
        Logger.Log($"GroupByAveragePassTime {LevelTime.Value}");
        RecordEvent.Invoke();
    }

    public bool IsCheckLevel(int levelId) => levelId == CheckLevel;

    public string? CalculateLayer() =>
        AveragePassTimeGroups.FirstOrDefault(group => group.Contains(LevelsAveragePassTime.Value))?.Name.Trim();
}

/// <summary>A layer for the times above one limit, up to and including the other.</summary>
public sealed record AveragePassTimeGroup(string Name, float MinLimit, float MaxLimit = 0, bool UnlimitedMaximum = false)
{
    public bool Contains(float seconds) => MinLimit < seconds && (UnlimitedMaximum || seconds <= MaxLimit);
}

public abstract class ScriptableLevelLayerRule : SettingsAsset
{
    public abstract ILevelLayerRule CreateRule();
}

/// <summary>Gives its rule the stored times, and stores them again whenever one is added.</summary>
public sealed class GroupByAveragePassTimeRule : ScriptableLevelLayerRule
{
    public required GroupByAveragePassTime Rule { get; init; }

    public required AveragePassTimeSlice Storage { get; init; }

    protected override void OnEnable() => Rule.RecordEvent.Bind(Save);

    public override ILevelLayerRule CreateRule()
    {
        Rule.LevelsAveragePassTime = Storage.Data;
        return Rule;
    }

    public void Save() => Storage.Commit(Rule.LevelsAveragePassTime);
}
