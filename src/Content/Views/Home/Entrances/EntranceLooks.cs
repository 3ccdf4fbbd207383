using Vantrel.Game.Home.Flows;

namespace Vantrel.Content.Views.Home.Entrances;

public static class EntranceLooks
{
    private const float Radius = EntranceLook.Radius;

    private static readonly CardShape _disc = new(new Tone(0xFFFFFF, 0xD5ECFF, 0, 0), CardShape.Round);

    public static EntranceLook Entrance(this Node parent, string name, string icon, string title, float x, float y, Tone ring) =>
        parent.Part(name, x, y, 2 * Radius, 2 * Radius).AsEntrance(icon, title, ring);

    /// <summary>
    /// Builds the look on a button of the ring's size. The title's plate lies below the button, so its taps are taken by an area of their
    /// own, which does not shrink under the finger as the plate does.
    /// </summary>
    public static EntranceLook AsEntrance(this KitButton button, string icon, string title, Tone ring)
    {
        var look = button.Face.AsEntrance(icon, title, ring);
        button.Node.Part("PlateTaps", Radius, EntranceLook.PlateY, EntranceLook.WidePlate, look.Title.Ground.Rect.Size.Y)
            .Add<NoDrawingRayCastTarget>();
        return look;
    }

    private static EntranceLook AsEntrance(this Node node, string icon, string title, Tone ring)
    {
        node.Halo(Radius, Radius + 14, 160, 160, Palette.Ink.WithAlpha(0.35f), 9);
        node.Image(_disc, Radius, Radius, 2 * Radius, 2 * Radius).Named("Disc");
        var fill = node.Ring(Radius, Radius, Radius, ring);
        return new EntranceLook(node, node.Icon(icon, Radius, Radius - 6, 118), fill, node.Tag(title, Radius, EntranceLook.PlateY));
    }
}
