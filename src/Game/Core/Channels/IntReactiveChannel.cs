/*
 * Closes ReactiveChannel over int, so counts can be shared and watched.
 */
namespace Vantrel.Game.Core.Channels;

public sealed class IntReactiveChannel : ReactiveChannel<int>;
