namespace Vantrel.Playtest.Damaging;

/// <summary>A file's content with nonsense in one member, named by its path, such as "starChest/totalValue".</summary>
public sealed record SpoiledFile(string Member, Nonsense Nonsense, byte[] Content);
