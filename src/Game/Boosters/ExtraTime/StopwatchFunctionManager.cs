/*
 * Lengthens the countdown by a fixed number of seconds, which the stopwatch's message also
 * carries, so face and countdown agree.
 */
using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Model.Components;

namespace Vantrel.Game.Boosters.ExtraTime;

/// <summary>Adds the stopwatch's seconds to a countdown.</summary>
public sealed class StopwatchFunctionManager(ICountdown countdown) : IFunctionManager
{
    public const int ExtraTime = 60;

    public void Execute() => countdown.AddExtraTime(ExtraTime);

    public void Dispose()
    {
    }
}
