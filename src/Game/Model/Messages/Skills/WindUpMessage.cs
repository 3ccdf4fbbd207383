/*
 * Signals by its type alone, so any two instances are equal.
 */
namespace Vantrel.Game.Model.Messages.Skills;

public sealed record WindUpMessage : Message<WindUpMessage>
{
    public static WindUpMessage CreateInstance() => new();
}
