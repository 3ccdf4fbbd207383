namespace Vantrel.Game.LevelScene.Slots;

/// <summary>The look of the slot bar's warning.</summary>
public sealed class GridWarning : Component
{
    public const string Warning = "Warning";
    public const string None = "None";

    public required StatePlayer Animator { get; set; }

    public void SetWarning(bool isOn) => Animator.SetBool(Warning, isOn);

    /// <summary>Ends the warning at once, without its fade.</summary>
    public void Cancel()
    {
        // The player first takes in that the warning was switched off. Otherwise it would start the fade after the jump below.
        Animator.Evaluate();
        Animator.Play(None);
    }
}
