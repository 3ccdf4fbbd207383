namespace Vantrel.Engine.Drawing.Painting;

/// <summary>The layers of a frame, back to front. Each draws its meshes, if it has any, and then the painters that name it.</summary>
public enum DrawPass
{
    /// <summary>Behind everything.</summary>
    Background,

    /// <summary>The main camera's meshes. Painters: the slot places, back light and drop marker.</summary>
    Scene,

    /// <summary>The collected items. Painters: the dimming that highlighted items stand out from.</summary>
    Collected,

    /// <summary>The main camera's meshes on the highlight layer. Painters: the dimming over them.</summary>
    HighLight,

    /// <summary>The overlay cameras in order.</summary>
    Overlays,

    /// <summary>The HUD, flying rewards and dialogs, by their order.</summary>
    Interface,

    Transition,
    Ads,
    Debug,
}

/// <summary>Paints flat shapes in every frame while it is listed in <see cref="Painters"/>: a canvas.</summary>
public interface IPainter
{
    DrawPass Pass { get; }

    /// <summary>Within a pass lower orders come first, equal ones as they were added.</summary>
    int Order { get; }

    void Paint(Brush brush);
}

/// <summary>
/// Paints flat shapes that stand in the world, such as particles, once for each camera that draws the layer. They lie
/// over that camera's meshes without a depth test; those of the main camera also over the slot bar, but under collected items.
/// </summary>
public interface IWorldPainter
{
    Layer Layer { get; }

    void Paint(Brush brush, in Lens lens);
}

/// <summary>Where painters sign on, usually when they are enabled, and off.</summary>
public static class Painters
{
    public static void Add(IPainter painter) => Scenery.Current.Painters.Add(painter);

    public static void Remove(IPainter painter) => Scenery.Current.Painters.Remove(painter);

    public static void Add(IWorldPainter painter) => Scenery.Current.WorldPainters.Add(painter);

    public static void Remove(IWorldPainter painter) => Scenery.Current.WorldPainters.Remove(painter);
}
