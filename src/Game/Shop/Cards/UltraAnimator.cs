namespace Vantrel.Game.Shop.Cards;

/// <summary>Moves a large card to the top of its list, and lets it drop into place there.</summary>
public sealed class UltraAnimator : Component
{
    private const float Duration = 0.34f;
    private const float Drop = 230;
    private const float StartScale = 0.8f;

    protected override void OnStart()
    {
        Node.SetAsFirstSibling();
        Tweens.Sequence()
            .Join(Node.Require<Group>().FadeTo(1, Duration).From(0))
            .Join(Node.Rect().OffsetTo(Vector2.Zero, Duration).From(new Vector2(0, Drop)))
            .Join(Node.ScaleTo(1, Duration).From(new Vector3(StartScale)))
            .Unscaled().Link(Node);
    }
}
