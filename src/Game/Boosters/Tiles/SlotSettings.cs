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
