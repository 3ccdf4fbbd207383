namespace Vantrel.Game.Boosters.Tips;

/// <summary>Raised when a hint is shown, when the player takes its last item, and when the player does something else instead.</summary>
public sealed class CollectTipsEvents
{
    public GameEvent HintEvent { get; } = new();
    public GameEvent CompleteGuideEvent { get; } = new();
    public GameEvent MissGuideEvent { get; } = new();
}
