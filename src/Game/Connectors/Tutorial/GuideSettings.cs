namespace Vantrel.Game.Connectors.Tutorial;

public sealed class GuideSettings : SettingsAsset
{
    /// <summary>The hand's template, with the finger tip on its origin.</summary>
    public required string HandReference { get; set; }

    /// <summary>The template whose children are the items, each named after its kind.</summary>
    public required string ObjectsRootReference { get; set; }

    /// <summary>The child at which the hand points.</summary>
    public int GuideStartIndex { get; set; }
}
