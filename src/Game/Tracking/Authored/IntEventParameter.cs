/*
 * Reads the channel each time the parameter is requested, so an event carries the value of that
 * moment.
 */
using Vantrel.Framework.Sdks;
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Tracking.Authored;

public sealed class IntEventParameter : ScriptableEventParameter
{
    public required IntReactiveChannel IntReactiveChannel { get; init; }

    public override EventParameter GetEventParameter() => (ParameterName, IntReactiveChannel.Value);
}
