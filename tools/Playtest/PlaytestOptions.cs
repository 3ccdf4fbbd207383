using Vantrel.Game;
using Vantrel.Game.Model.Profile;

namespace Vantrel.Playtest;

/// <summary>How a <see cref="Playthrough"/> begins. Without any option it is a fresh install.</summary>
public sealed record PlaytestOptions
{
    public int Seed { get; init; } = 1;

    /// <summary>Left out, the playthrough makes a folder and deletes it at its end.</summary>
    public string? DataDirectory { get; init; }

    public DateTime UtcNow { get; init; } = new HeadlessOptions().UtcNow;

    /// <summary>The developers' build, with debug pages and test ads.</summary>
    public bool IsInternal { get; init; }

    /// <summary>Begins as a returning player who has agreed to the privacy terms and whose next level is this one.</summary>
    public int? Level { get; init; }

    /// <summary>Changes the prepared profile before the first start, for gold, props or streaks. It needs <see cref="Level"/>.</summary>
    public Action<Player>? Profile { get; init; }

    /// <summary>Runs before every start, after the content is registered: the place to replace an asset or install a device.</summary>
    public Action? Prepare { get; init; }

    /// <summary>Another scene is opened alone, without loading; null opens none.</summary>
    public string? FirstScene { get; init; } = StartupHooks.FirstScene;
}
