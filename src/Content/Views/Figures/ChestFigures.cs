namespace Vantrel.Content.Views.Figures;

public static class ChestFigures
{
    /// <summary>A closed chest in the skin "Star", "Level", "Gold", "Silver" or "Bronze".</summary>
    public static ChestFigure ChestFigure(this Node parent, string skin, float x, float y, float size) =>
        new(parent.Part("Figure", x, y, size, size), skin, size);
}
