using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.LevelScene.Listening;

/// <summary>Raises one of two events for a switch's present value, and for each change.</summary>
public sealed class BoolReactiveChannelListener : Controller
{
    public required BoolReactiveChannel BoolReactiveChannel { get; set; }
    public GameEvent TrueEvent { get; } = new();
    public GameEvent FalseEvent { get; } = new();

    protected override IDisposable AddHandler() =>
        BoolReactiveChannel.ReactiveProperty.Subscribe(isOn => (isOn ? TrueEvent : FalseEvent).Invoke());
}
