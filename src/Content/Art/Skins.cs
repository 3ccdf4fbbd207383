/*
 * Derives recoloured sprites from master drawings by replacing colour codes in their source text.
 * The list of skins is built once, by the static initialiser, and At searches it by address. The
 * replacing itself sits in a function handed to each sprite, not in the building of the list.
 */
namespace Vantrel.Content.Art;

/// <summary>Drawings in other colours than their master's: hats, chests and gift packs.</summary>
public static class Skins
{
    private static readonly string[] _violet = ["#B393FF", "#7847EC", "#4C25AE", "#5A30C6"];
    private static readonly string[] _blue = ["#6FD0FF", "#2191F2", "#125FBD", "#125FBD"];
    private static readonly string[] _green = ["#A2F04F", "#35BA33", "#1C8231", "#1C8231"];
    private static readonly string[] _grey = ["#D9DCF3", "#A9AED6", "#747AAE", "#747AAE"];
    private static readonly string[] _pink = ["#FF9CCB", "#F8589F", "#BE2A75"];
    private static readonly string[] _red = ["#FF8A8A", "#F23A52", "#B01C3E"];
    private static readonly string[] _gold = ["#FFD23C", "#F59A12", "#B85C08"];
    private static readonly string[] _silver = ["#F7F9FF", "#B4BDE0", "#7A83B4"];
    private static readonly string[] _bronze = ["#F2A96B", "#C46C30", "#8A4218"];
    private static readonly string[] _teal = ["#6CF0DC", "#17BDB4", "#0B7F86"];

    /// <summary>
    /// Must stay below the palettes: static initialisers run from top to bottom, and a palette
    /// declared later would still be null here.
    /// </summary>
    public static IReadOnlyList<VectorSprite> All { get; } =
    [
        .. Recoloured("Icons/WizardHat", _violet, "Hats/{0}", ("Default", _grey), ("1", _green), ("2", _blue), ("3", _violet)),
        .. Recoloured("Icons/Pack", _teal, "Icons/Pack/{0}", ("Gold", _gold), ("Pink", _red), ("Blue", _blue)),
        .. Recoloured("Pictures/Owl/Hat", _violet, "Pictures/Owl/Hat/{0}",
            ("0", _violet), ("1", _blue), ("2", _green), ("3", _pink), ("4", _red)),
        .. new[] { "Body", "Lid", "LidOpen" }.SelectMany(part => Recoloured(
            $"Pictures/Chest/{part}", _blue, $"Pictures/Chest/{{0}}/{part}",
            ("Star", _blue), ("Level", _pink), ("Gold", _gold), ("Silver", _silver), ("Bronze", _bronze))),
    ];

    /// <summary>
    /// Throws when no skin has exactly this address, which reads like Pictures/Chest/Gold/Lid.
    /// </summary>
    public static Sprite At(string address) => All.First(skin => skin.Name == address);

    /// <summary>
    /// Colours are paired by position, and the pairs end with the shorter palette: from violet to
    /// pink the fourth violet, #5A30C6, stays as it is. Blue repeats its third colour as its
    /// fourth, so three replacements already cover it. Replace heeds case, so a master must write
    /// its codes just as the palette does.
    /// </summary>
    private static IEnumerable<VectorSprite> Recoloured(
        string master, string[] colours, string address, params (string Name, string[] Colours)[] skins) =>
        skins.Select(skin => new VectorSprite(
            string.Format(address, skin.Name),
            () => colours.Zip(skin.Colours).Aggregate(Drawings.Source(master), (source, swap) => source.Replace(swap.First, swap.Second))));
}
