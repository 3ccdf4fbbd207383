/*
 * Gives an int that follows its variable, or a fixed constant.
 */
namespace Vantrel.Game.Core.Channels.Variables;

public sealed class IntReference : VariableReference<int>;
