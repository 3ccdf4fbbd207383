namespace Vantrel.Game.Model.Messages.Skills;

/// <summary>Lightning has taken these items out of play; its effect makes them vanish.</summary>
public sealed record LightingMessage(Node[] Targets) : Message<LightingMessage>
{
    public static LightingMessage CreateInstance(Node[] targets) => new(targets);
}
