namespace Vantrel.Game.Logic.Tapping;

/// <summary>The four questions that the board asks about the pointer.</summary>
public static class InputUtility
{
    /// <summary>True from a press on a control until the next press elsewhere.</summary>
    public static bool IsSelectedUIObject() => Selection.Current != null;

    public static bool IsPointerOverUI() => Pointer.IsOverInterface;

    public static bool IsPointerPressed() => Pointer.IsDown;

    public static Vector3 ReadsPointerCurrentPositionValue() => new(Pointer.Position, 0);
}
