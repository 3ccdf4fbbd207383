/*
 * Lets an ActiveChannel, in place of a BoolReactiveChannel, switch a logic.
 */
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Logic.Registers;

public sealed class LegacyConditionalRegister : ConditionalRegister<ActiveChannel>;
