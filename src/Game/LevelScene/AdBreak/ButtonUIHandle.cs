namespace Vantrel.Game.LevelScene.AdBreak;

/// <summary>Lets the break's opening animation lock its buttons and free them one by one.</summary>
public sealed class ButtonUIHandle(Button getButton, Button noButton, Button hintButton) : Component
{
    public void StartEvent() => getButton.Interactable = noButton.Interactable = hintButton.Interactable = false;

    public void SetGetButton() => getButton.Interactable = true;

    public void SetNoButton() => noButton.Interactable = true;

    public void SetHintButton() => hintButton.Interactable = true;
}
