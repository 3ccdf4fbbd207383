using Vantrel.Game.Core.Channels.Variables;

namespace Vantrel.Game.Boosters.ExtraTime;

/// <summary>The environment of the stopwatch, and the variable that tells its face the level's time.</summary>
public sealed class StopwatchSettings : SettingsAsset
{
    public required string EnvironmentReference { get; set; }
    public required IntVariable GameCountdownVariable { get; set; }
}
