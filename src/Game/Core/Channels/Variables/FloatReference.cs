/*
 * Reads the float variable at each use, or the constant without one.
 */
namespace Vantrel.Game.Core.Channels.Variables;

public sealed class FloatReference : VariableReference<float>;
