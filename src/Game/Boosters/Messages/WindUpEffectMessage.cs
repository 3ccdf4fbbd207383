/*
 * Requests an effect by its type alone, carrying no data.
 */
namespace Vantrel.Game.Boosters.Messages;

public sealed record WindUpEffectMessage;
