namespace Vantrel.Game.Model.Messages;

/// <summary>The last items have merged. It comes before the <see cref="Insert"/> of the item that completed the board.</summary>
public sealed record Victory : Message<Victory>
{
    public static Victory CreateInstance() => new();
}
