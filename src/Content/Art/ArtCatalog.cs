/*
 * Registers sprites with Assets: drawings and skins under their own names, computed pictures under
 * fixed addresses. Backgrounds then registers its own templates and patterns.
 */
namespace Vantrel.Content.Art;

/// <summary>Puts all icons, pictures and backgrounds under their addresses.</summary>
public static class ArtCatalog
{
    public static void Register()
    {
        foreach (var drawing in Drawings.All.Concat(Skins.All))
            Add(drawing.Name, drawing);
        Add("Pictures/Logo", new Logo());
        Add("Pictures/Ribbon", new RibbonShape(Tone.Pink));
        Add("Pictures/Awning", Ornaments.Awning);
        Add("Pictures/Rosette", Ornaments.Rosette);
        Add("Pictures/Sparkle", Ornaments.Sparkle);
        RegisterCompositions();
        Backgrounds.Register();
    }

    private static void RegisterCompositions()
    {
        Add("Pictures/Crate", Compositions.Crate);
        Add("Pictures/FullBar", Compositions.FullBar);
        Add("Pictures/TimeUp", Compositions.TimeUp);
        Add("Pictures/RaceOffer", Compositions.RaceOffer);
        Add("Pictures/HouseStrip", HousePictures.Strip);
        // Index counts from zero and the addresses from one, so three pages become "HouseAd1" to
        // "HouseAd3", the addresses HouseAds asks for.
        foreach (var (index, page) in HousePictures.Pages.Index())
            Add($"Pictures/HouseAd{index + 1}", page);
        foreach (var skin in new[] { "Star", "Level", "Gold", "Silver", "Bronze" })
            Add($"Pictures/Chest/{skin}", Compositions.Chest(skin));
    }

    /// <summary>
    /// The factory captures a finished sprite, so repeated calls return the same instance.
    /// </summary>
    private static void Add(string address, Sprite sprite) => Assets.Register(address, () => sprite);
}
