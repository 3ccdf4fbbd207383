namespace Vantrel.Game.Home.Records.Entities;

/// <summary>Whether a level has brought a pack, and the step that it makes on the pack bar.</summary>
public sealed record PlayerPack(bool IsUnlocked, int Progress);
