namespace Vantrel.Game.Model.Messages.Cheats;

/// <summary>The debug box asks to take seconds off the countdown.</summary>
public sealed record ReduceTime(int Time) : Message<ReduceTime>;
