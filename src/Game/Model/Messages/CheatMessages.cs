namespace Vantrel.Game.Model.Messages;

/// <summary>The debug box asks to skip the current level.</summary>
public sealed record NextLevel : Message<NextLevel>;

/// <summary>The debug box asks to take seconds off the countdown.</summary>
public sealed record ReduceTime(int Time) : Message<ReduceTime>;

public sealed record ClickEntity : Message<ClickEntity>;

public sealed record AddStarChest : Message<AddStarChest>;
