using Vantrel.Game.Model.Catalogue;

namespace Vantrel.Game.Boosters.Hats;

/// <summary>The environment of the wizard hat, and what the hat wears and throws at each of its levels.</summary>
public sealed class MagicHatSettingB : SettingsAsset
{
    public required IReadOnlyList<MagicHatB> MagicHats { get; set; }
    public required string EnvironmentReference { get; set; }

    public MagicHatB GetMagicHat(int level) =>
        MagicHats.FirstOrDefault(hat => hat.Level == level)
        ?? throw new ArgumentException($"\"{Name}\" has no hat of level {level}.", nameof(level));
}

/// <summary>One level of the hat. It throws its balls in their order, nine at most.</summary>
public sealed record MagicHatB(
    int Level, IReadOnlyList<MagicHatEntityReference> HatEntityReferences, Material[] HatMaterials, Material[] WandMaterials);

/// <summary>A ball: the name of its magic tile, and that of its node below "Ball".</summary>
public sealed record MagicHatEntityReference(string Name, string ReferenceName, Vector3 CollectRotation = default)
{
    public int ItemId => StableHash.Of(Name);
    public Vector3 CollectScale => ModelReference.DefaultCollectScale;
    public Vector3 CenterOffset => Vector3.Zero;
}
