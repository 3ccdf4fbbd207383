namespace Vantrel.Game.Home.PackProgress.Gateways;

/// <summary>The one field of the profile's file that the pack bar needs.</summary>
public sealed class PlayerData
{
    [Stored("mainGameLevel")] public int MainGameLevel { get; init; } = 1;
}
