using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Playing;

/// <summary>
/// Copies one switch into another whenever a game is built, so that a change never takes effect in mid-play. Nothing in the game uses it.
/// </summary>
public sealed class SwitchOnNextGame(ReadOnlyValue<bool> source, Value<bool> trigger) : IGameNext
{
    public bool Enable { get; set; }

    public void OnNext(IGame game) => Switch();

    public void Switch() => trigger.Value = source.Value;
}

public sealed class ScriptableSwitchOnNextGame : ScriptableLogic
{
    public required BoolReactiveChannel Source { get; set; }

    public required BoolReactiveChannel Trigger { get; set; }

    public override ILogic CreateLogic() => new SwitchOnNextGame(Source.ReactiveProperty, Trigger.ReactiveProperty);
}
