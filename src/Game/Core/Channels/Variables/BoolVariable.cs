/*
 * Shares a bool that returns to InitialValue at each enabling.
 */
namespace Vantrel.Game.Core.Channels.Variables;

public sealed class BoolVariable : Variable<bool>;
