/*
 * Plays the state named by PunchScale, so the player must hold a state of that name.
 */
namespace Vantrel.Game.LevelScene.StarFlights;

/// <summary>Makes the counter's star jump.</summary>
public sealed class StarScaler : Component
{
    public const string PunchScale = "PunchScale";

    public required StatePlayer Animator { get; set; }

    public void DoPunchScale() => Animator.Play(PunchScale);
}
