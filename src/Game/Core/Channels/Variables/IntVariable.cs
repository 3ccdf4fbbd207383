/*
 * Shares an int without change notices, so readers must poll Value.
 */
namespace Vantrel.Game.Core.Channels.Variables;

public sealed class IntVariable : Variable<int>;
