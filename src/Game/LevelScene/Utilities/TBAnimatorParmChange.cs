/*
 * Hooks parameter writes onto an animation state. AddedTo builds a state whose enter and leave
 * handlers both go through Set, each with its own three arrays. An array that is left empty writes
 * nothing.
 */
namespace Vantrel.Game.LevelScene.Utilities;

/// <summary>Sets parameters of a player whenever one of its states is entered or left. Nothing in the game uses it.</summary>
public sealed class TBAnimatorParmChange
{
    public BoolData[] BoolEnter { get; init; } = [];
    public FloatData[] FloatEnter { get; init; } = [];
    public IntData[] IntEnter { get; init; } = [];
    public BoolData[] BoolExit { get; init; } = [];
    public FloatData[] FloatExit { get; init; } = [];
    public IntData[] IntExit { get; init; } = [];

    /// <summary>
    /// The state passed in keeps its old handlers, so the caller must use the returned one. The new
    /// writes run after the handlers already there.
    /// </summary>
    public AnimationState AddedTo(AnimationState state) => state with
    {
        Entered = state.Entered + (player => Set(player, BoolEnter, FloatEnter, IntEnter)),
        Left = state.Left + (player => Set(player, BoolExit, FloatExit, IntExit)),
    };

    private static void Set(StatePlayer player, BoolData[] bools, FloatData[] floats, IntData[] ints)
    {
        // Entries are written in array order, so of two with the same name the later one stands.
        foreach (var (name, data) in bools)
            player.SetBool(name, data);
        foreach (var (name, data) in floats)
            player.SetFloat(name, data);
        foreach (var (name, data) in ints)
            player.SetInt(name, data);
    }
}

public readonly record struct BoolData(string Name, bool Data);

public readonly record struct FloatData(string Name, float Data);

public readonly record struct IntData(string Name, int Data);
