namespace Vantrel.Game.Core.Channels.Race;

/// <summary>The last two standings of the race, between which its screen moves the racers.</summary>
public sealed class RaceProgressChannel : SettingsAsset
{
    public TimeSpan RemainingTime { get; set; }

    public int RaceTarget { get; set; }

    public IEnumerable<string> RacerNames { get; set; } = [];

    public IReadOnlyList<int>? PreviousRacerRanks { get; set; }

    public IReadOnlyList<int>? CurrentRacerRanks { get; set; }

    public void WriteProgress(IReadOnlyList<int> ranks)
    {
        PreviousRacerRanks = CurrentRacerRanks ?? ranks;
        CurrentRacerRanks = ranks;
    }
}
