using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Channels.Commands;

namespace Vantrel.Game.Logic.Registers;

/// <summary>Sets a switch by whether a number lies in a range, both ends included.</summary>
public sealed class RangeIntCondition : ScriptableCondition
{
    public required IntReactiveChannel IntReactiveChannel { get; set; }

    public required BoolReactiveChannel BoolReactiveChannel { get; set; }

    /// <summary>When off, the numbers outside the range pass.</summary>
    public bool InRangePass { get; set; } = true;

    public int Min { get; set; }

    public int Max { get; set; }

    public override IDisposable SubscribeCondition() =>
        IntReactiveChannel.ReactiveProperty.Subscribe(value => BoolReactiveChannel.Value = IsConditionPass(value));

    public bool IsConditionPass(int value) => IsInRange(value) == InRangePass;

    public bool IsInRange(int value) => Min <= value && value <= Max;
}
