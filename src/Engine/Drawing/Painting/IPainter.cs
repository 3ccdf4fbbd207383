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
