namespace Vantrel.Game.Logic.Difficulty;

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
