using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Debugging;

/// <summary>The messages of the debug ball's input panels.</summary>
public static class Debug
{
    /// <summary>Asks for a made-up next level of <paramref name="Number"/> sets and <paramref name="Time"/> seconds.</summary>
    public sealed record MainLevelBuild(int Level, int Time, int Number, int PrimaryId, int SecondaryId, int PackId)
        : UIMessage<MainLevelBuild>;

    /// <summary>Asks to make this the profile's main level.</summary>
    public sealed record Redefinition(int Level = 0) : UIMessage<Redefinition>
    {
        public Redefinition SetLevel(int level) => this with { Level = level };
    }
}
