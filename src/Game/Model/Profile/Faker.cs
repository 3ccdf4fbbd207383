namespace Vantrel.Game.Model.Profile;

/// <summary>Made-up names, digits and coin flips, for new players and the robots of the race.</summary>
public static class Faker
{
    public const string BotNamesPath = "Faker/BotNames";

    private const int NumberedNameDigits = 8;

    /// <summary>If the name that is drawn is taken, the next one in the list that is not. Null when all are.</summary>
    public static string? RandomName(IReadOnlyCollection<string> taken)
    {
        var names = Assets.Require<FakeSourceAsset>(BotNamesPath).SourceList;
        return names.Skip(Rng.Index(names.Count)).Concat(names).Except(taken).FirstOrDefault();
    }

    /// <summary>The name of a new player. A robot that has one too passes for a player.</summary>
    public static string NumberedName() => "Player" + RandomNumbers(NumberedNameDigits);

    public static string RandomNumbers(int length) => string.Concat(Enumerable.Range(0, Math.Max(0, length)).Select(_ => Rng.Int(0, 9)));

    public static bool RandomBool(float trueExpect) => Rng.Value < trueExpect;
}

public sealed class FakeSourceAsset : SettingsAsset
{
    public IReadOnlyList<string> SourceList { get; init; } = [];
}
