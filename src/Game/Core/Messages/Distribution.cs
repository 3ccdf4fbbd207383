namespace Vantrel.Game.Core.Messages;

/// <summary>A reward that is to be shown flying to its counter or button, starting at a world position.</summary>
public sealed record Distribution(string Name, int Count, Vector3 SourcePosition)
{
    /// <summary>The name that stands for gold here. In the item table, gold is called "GoldCoins" instead.</summary>
    public const string Gold = "Gold";

    public override string ToString() => $"{nameof(Name)}: {Name}, {nameof(Count)}: {Count}, {nameof(SourcePosition)}: {SourcePosition}";
}
