/*
 * Calls the given action within Execute, before subscribers hear of it, and has no condition that
 * disables it.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Model.Commands;

namespace Vantrel.Game.Model.Functions;

/// <summary>The revive after a time-out.</summary>
public sealed class IncreaseTime(Action increaseTime) : Function
{
    protected override void Run() => increaseTime();

    protected override void OnDispose() => Logger.Log("IncreaseTime OnDispose");
}
