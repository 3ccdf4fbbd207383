/*
 * Gives a bool from the variable if set, else the constant.
 */
namespace Vantrel.Game.Core.Channels.Variables;

public sealed class BoolReference : VariableReference<bool>;
