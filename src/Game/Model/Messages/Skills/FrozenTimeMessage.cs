/*
 * Signals by its type alone, so any two instances are equal.
 */
namespace Vantrel.Game.Model.Messages.Skills;

public sealed record FrozenTimeMessage : Message<FrozenTimeMessage>
{
    public static FrozenTimeMessage CreateInstance() => new();
}
