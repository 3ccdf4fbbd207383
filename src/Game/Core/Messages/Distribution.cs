namespace Vantrel.Game.Core.Messages;

/// <summary>A grant to be shown as a flight that starts at a world position.</summary>
public sealed record Distribution(string Name, int Count, Vector3 SourcePosition)
{
    /// <summary>Gold's name in a flight; as an item it is "GoldCoins".</summary>
    public const string Gold = "Gold";

    public override string ToString() => $"{nameof(Name)}: {Name}, {nameof(Count)}: {Count}, {nameof(SourcePosition)}: {SourcePosition}";
}
