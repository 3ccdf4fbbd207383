namespace Vantrel.Mediation.Records;

/// <summary>The reward of a rewarded ad. The game decides what it is worth, so one empty instance serves all ads.</summary>
public sealed class Reward
{
    public static readonly Reward KReward = new();

    private Reward() { }

    public string? Type => null;
    public double Amount => 0;
}
