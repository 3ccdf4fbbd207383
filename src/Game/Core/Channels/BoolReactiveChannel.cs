/*
 * Fixes the generic reactive channel to bool and adds no members.
 */
namespace Vantrel.Game.Core.Channels;

public sealed class BoolReactiveChannel : ReactiveChannel<bool>;
