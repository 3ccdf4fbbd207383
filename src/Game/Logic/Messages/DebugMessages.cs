namespace Vantrel.Game.Logic.Messages;

/// <summary>The debug box asks to take seconds off the countdown.</summary>
public sealed record ReduceTime(int Time) : Message<ReduceTime>;

/// <summary>The debug box asks to skip the current level.</summary>
public sealed record NextLevel : Message<NextLevel>;

public sealed record AddStarChest : Message<AddStarChest>;

public sealed record ClickEntity : Message<ClickEntity>;
