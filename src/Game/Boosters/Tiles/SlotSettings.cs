namespace Vantrel.Game.Boosters.Tiles;

/// <summary>The slot machine that reveals a play's tile: its symbols, its timing and its sounds.</summary>
public sealed class SlotSettings : SettingsAsset
{
    public required string SlotAsset { get; set; }
    public required string SlotElementHitParticleReference { get; set; }
    public required IReadOnlyList<SlotTarget> SlotTargets { get; set; }
    public required SlotAnimationSettings SlotAnimationSettings { get; set; }
    public required AssetRef<SoundClip> SlotEnterAudioReference { get; set; }
    public required AssetRef<SoundClip> SlotElementAppearsAudioReference { get; set; }
    public required AssetRef<SoundClip> SlotElementMoveAudioReference { get; set; }
    public required AssetRef<SoundClip> SlotElementDisappearAudioReference { get; set; }

    public IEnumerable<int> AllSlotTargets => SlotTargets.Select(entry => entry.Target);

    /// <summary>An unknown name gives the first symbol.</summary>
    public int ConvertMagicNameToSlotTarget(string? magicName) => SlotTargets.FirstOrDefault(entry => entry.MagicName == magicName).Target;
}

/// <summary>The reel symbol of a tile.</summary>
public readonly record struct SlotTarget(string MagicName, int Target)
{
    public const int NoAward = -1;
}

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
