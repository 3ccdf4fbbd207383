using Vantrel.Game.Core.Channels;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Visuals;

/// <summary>Keeps a channel true while the play is paused or lost, so that the frost waits with the countdown.</summary>
public sealed class GameHaltWatcher : Component
{
    public required Func<IGame?> Game { get; set; }
    public required BoolReactiveChannel Channel { get; set; }

    protected override void OnUpdate() => Channel.Value = Game() is { IsPaused: true } or { IsFailed: true };

    protected override void OnDisable() => Channel.Value = false;
}
