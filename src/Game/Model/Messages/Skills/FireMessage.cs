namespace Vantrel.Game.Model.Messages.Skills;

/// <summary>Fire has taken these items out of play; its effect makes them vanish.</summary>
public sealed record FireMessage(Node[] Targets) : Message<FireMessage>
{
    public static FireMessage CreateInstance(Node[] targets) => new(targets);
}
