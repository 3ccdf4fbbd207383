/*
 * Lets a node create a gift pack figure through an extension method.
 */
namespace Vantrel.Content.Views.Figures;

public static class GiftPackFigures
{
    public static GiftPackFigure GiftPackFigure(this Node parent, float x, float y, float size) =>
        new(parent.Part("Figure", x, y, size, size), size);
}
