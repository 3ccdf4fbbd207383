namespace Vantrel.Game.Boosters.Tiles;

/// <summary>The timing of the reveal in seconds, and the sizes of its symbols in design units.</summary>
public sealed record SlotAnimationSettings
{
    public float SlotSpinDuration { get; init; }
    public float SlotElementStayDuration { get; init; }
    public float SlotMoveDuration { get; init; }
    public float SlotMoveInterval { get; init; }

    /// <summary>How far a symbol first swings away from its item, in world units.</summary>
    public float SlotReverseMoveDistance { get; init; }

    public float SlotNoAwardsStayDuration { get; init; }

    /// <summary>Eases a flight. The symbol begins to shrink at its second key.</summary>
    public required Curve SlotElementMoveCurve { get; init; }

    public Vector2 SlotElementsZoomInSizeDelta { get; init; }
    public float SlotElementsZoomInDuration { get; init; }
    public Vector2 SlotElementsZoomOutSizeDelta { get; init; }
    public float SlotElementsZoomOutDuration { get; init; }
    public float SlotElementsFadeOutDuration { get; init; }
}
