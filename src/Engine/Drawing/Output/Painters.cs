namespace Vantrel.Engine.Drawing.Output;

/// <summary>The painters that are drawn each frame. A painter usually adds itself when enabled and leaves when disabled.</summary>
public static class Painters
{
    public static void Add(IPainter painter) => Scenery.Current.Painters.Add(painter);

    public static void Remove(IPainter painter) => Scenery.Current.Painters.Remove(painter);

    public static void Add(IWorldPainter painter) => Scenery.Current.WorldPainters.Add(painter);

    public static void Remove(IWorldPainter painter) => Scenery.Current.WorldPainters.Remove(painter);
}
