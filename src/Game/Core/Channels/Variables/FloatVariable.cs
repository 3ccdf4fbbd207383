/*
 * Shares a float; setting InitialValue overwrites the current Value too.
 */
namespace Vantrel.Game.Core.Channels.Variables;

public sealed class FloatVariable : Variable<float>;
