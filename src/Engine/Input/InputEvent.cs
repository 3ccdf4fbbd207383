namespace Vantrel.Engine.Input;

public enum InputKind
{
    Move,
    Press,
    Release,
    Wheel,
    Key,
    Text,
}

/// <summary>One thing that the player did with the pointer or the keyboard.</summary>
public readonly record struct InputEvent(
    InputKind Kind,
    Vector2 Position = default,
    float Notches = 0,
    Key Key = default,
    string Text = "");
