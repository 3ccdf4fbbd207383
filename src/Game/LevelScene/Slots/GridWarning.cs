namespace Vantrel.Game.LevelScene.Slots;

/// <summary>The look of the slot bar's warning.</summary>
public sealed class GridWarning : Component
{
    public const string Warning = "Warning";
    public const string None = "None";

    public required StatePlayer Animator { get; set; }

    public void SetWarning(bool isOn) => Animator.SetBool(Warning, isOn);

    /// <summary>Ends it without the fade.</summary>
    public void Cancel()
    {
        // The switch is heard first, or its fade would follow.
        Animator.Evaluate();
        Animator.Play(None);
    }
}
