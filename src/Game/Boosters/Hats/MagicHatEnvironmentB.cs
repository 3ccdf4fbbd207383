namespace Vantrel.Game.Boosters.Hats;

/// <summary>The root of the wizard hat's show.</summary>
public sealed class MagicHatEnvironmentB : Component
{
    public const string ModelName = "MagicHat_Animation";

    /// <summary>Holds the model, and whatever is to outlast it.</summary>
    public required Node HatParent { get; set; }

    public MagicHatAnimationEventsB AnimationEvents { get; } = new();
}
