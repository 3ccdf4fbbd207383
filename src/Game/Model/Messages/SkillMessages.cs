using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Messages;

/// <summary>Lightning has taken these items out of play; its effect makes them vanish.</summary>
public sealed record LightingMessage(Node[] Targets) : Message<LightingMessage>
{
    public static LightingMessage CreateInstance(Node[] targets) => new(targets);
}

/// <summary>Fire has taken these items out of play; its effect makes them vanish.</summary>
public sealed record FireMessage(Node[] Targets) : Message<FireMessage>
{
    public static FireMessage CreateInstance(Node[] targets) => new(targets);
}

public sealed record FrozenTimeMessage : Message<FrozenTimeMessage>
{
    public static FrozenTimeMessage CreateInstance() => new();
}

/// <summary>The slot bar has gained its extra place, from the magic tile or from the button.</summary>
public sealed record BoxAdderMessage : Message<BoxAdderMessage>
{
    public static BoxAdderMessage CreateInstance() => new();
}

/// <summary>These items, from left to right, have left the slot bar and wait to be thrown back.</summary>
public sealed record BoxCleanerMessage(IReadOnlyCollection<Entity> CleanedEntities) : Message<BoxCleanerMessage>
{
    public static BoxCleanerMessage CreateInstance(IReadOnlyCollection<Entity> cleanedEntities) => new(cleanedEntities);
}

public sealed record WindUpMessage : Message<WindUpMessage>
{
    public static WindUpMessage CreateInstance() => new();
}
