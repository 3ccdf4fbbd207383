namespace Vantrel.Game.Home.Records.Entities;

/// <summary>The stars collected toward a star chest.</summary>
public sealed class PlayerStars
{
    public int Amount { get; set; }

    public int UnlockRequired { get; set; }

    public int Count { get; set; }

    public void Add(int count) => Amount += count;
}
