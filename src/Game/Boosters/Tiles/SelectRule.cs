using static Vantrel.Game.Model.Catalogue.MagicTileConfig;

namespace Vantrel.Game.Boosters.Tiles;

/// <summary>A rule that draws anew from some of the options when its condition holds.</summary>
internal abstract class SelectRule : ISelectRule
{
    public void OnSelect(IReadOnlyList<string> options, ref string? result)
    {
        if (Choices(options, result)?.ToArray() is not { } choices)
            return;
        result = choices.Length > 0 ? Rng.Choice(choices) : NullTileName;
        Log.Info($"{GetType().Name} => {result}");
    }

    /// <summary>Null leaves the result as it is.</summary>
    protected abstract IEnumerable<string>? Choices(IReadOnlyList<string> options, string? result);

    protected static bool IsStreak(IReadOnlyList<string> record, int length, Func<string, bool> belongs) =>
        record.TakeWhile(belongs).Count() >= length;
}
