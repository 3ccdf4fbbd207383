namespace Vantrel.Game.LevelScene.Utilities;

/// <summary>Sets parameters of a player whenever one of its states is entered or left.</summary>
public sealed class TBAnimatorParmChange
{
    public (string Name, bool Data)[] BoolEnter { get; init; } = [];
    public (string Name, float Data)[] FloatEnter { get; init; } = [];
    public (string Name, int Data)[] IntEnter { get; init; } = [];
    public (string Name, bool Data)[] BoolExit { get; init; } = [];
    public (string Name, float Data)[] FloatExit { get; init; } = [];
    public (string Name, int Data)[] IntExit { get; init; } = [];

    public AnimationState AddedTo(AnimationState state) => state with
    {
        Entered = state.Entered + (player => Set(player, BoolEnter, FloatEnter, IntEnter)),
        Left = state.Left + (player => Set(player, BoolExit, FloatExit, IntExit)),
    };

    private static void Set(StatePlayer player, (string, bool)[] bools, (string, float)[] floats, (string, int)[] ints)
    {
        foreach (var (name, data) in bools)
            player.SetBool(name, data);
        foreach (var (name, data) in floats)
            player.SetFloat(name, data);
        foreach (var (name, data) in ints)
            player.SetInt(name, data);
    }
}
