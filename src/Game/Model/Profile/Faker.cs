using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.Model.Profile;

/// <summary>Made-up names, digits and coin flips, for new players and the robots of the race.</summary>
public static class Faker
{
    public const string BotNamesPath = "Faker/BotNames";

    /// <summary>Null when the list of names is empty.</summary>
    public static string? RandomName() => Assets.Require<FakeSourceAsset>(BotNamesPath).SourceList.Random();

    public static string RandomNumbers(int length) => string.Concat(Enumerable.Range(0, Math.Max(0, length)).Select(_ => Rng.Int(0, 9)));

    public static bool RandomBool(float trueExpect) => Rng.Value < trueExpect;
}

public sealed class FakeSourceAsset : SettingsAsset
{
    public IReadOnlyList<string> SourceList { get; init; } = [];
}
