namespace Vantrel.Game.Tracking;

/// <summary>Counts the defeats since the last victory of this run.</summary>
public static class TrackerSaver
{
    private static readonly HostLocal<int> _defeats = new(() => 0);

    public static int DefeatCount => _defeats.Value;

    public static void OnDefeat() => _defeats.Value++;

    public static void OnVictory() => _defeats.Value = 0;
}
