namespace Vantrel.Game.Core.Channels;

/// <summary>Says whether an event, such as the race, is switched on.</summary>
public sealed class ActiveChannel : ReactiveChannel<bool>
{
    public Value<bool> IsActivated => ReactiveProperty;
}
