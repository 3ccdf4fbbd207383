namespace Vantrel.Game.Boosters.Tips;

/// <summary>A hint was shown; the player took its last item; the player did something else.</summary>
public sealed class CollectTipsEvents
{
    public GameEvent HintEvent { get; } = new();
    public GameEvent CompleteGuideEvent { get; } = new();
    public GameEvent MissGuideEvent { get; } = new();
}
