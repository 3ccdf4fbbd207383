namespace Vantrel.Game.Model.Rules;

/// <summary>The hooks through which a mode takes part in the rules.</summary>
public interface IGameTriggers
{
    IMergeTrigger? MergeTrigger { get; set; }
}
