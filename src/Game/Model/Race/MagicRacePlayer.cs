using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Race;

/// <summary>The player as a racer.</summary>
public sealed class MagicRacePlayer : IMagicRacer, IIdentifiable
{
    public int Identifier { get; init; }

    /// <summary>Never stored: the progress page takes it from the profile at each opening.</summary>
    public string Name { get; set; } = "";

    [Stored("levelCompleted")] public int LevelCompleted { get; private set; }

    public void AddCompletedLevel(int count) => LevelCompleted += Math.Max(1, count);

    public override string ToString() =>
        $"{nameof(Identifier)}: {Identifier}, {nameof(Name)}: {Name}, {nameof(LevelCompleted)}: {LevelCompleted}";
}
