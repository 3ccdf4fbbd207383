namespace Vantrel.Game.Boosters.Hats;

/// <summary>The root of the wizard hat's show.</summary>
public sealed class MagicHatEnvironmentB : Component
{
    public const string ModelName = "MagicHat_Animation";

    /// <summary>The parent of the hat's model, and of whatever must stay visible after the model is hidden.</summary>
    public required Node HatParent { get; set; }

    public MagicHatAnimationEventsB AnimationEvents { get; } = new();
}
