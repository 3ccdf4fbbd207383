/*
 * Switches the screen-edge light with the combo count and recolours it. ComboEdgeLightController
 * compares each count with its threshold and calls Show or FadeOut only when the wanted state
 * differs from the animator's flag, which both methods set. ComboEdgeColorController works apart
 * from it and raises an event with the colour configured for a count.
 */
using Vantrel.Game.Tracking;

namespace Vantrel.Game.LevelScene.Combos;

/// <summary>The light along the screen's edges during a long combo.</summary>
public sealed class ComboEdgeLight : Component
{
    public const string ShowId = "Show";

    public required StatePlayer EdgeLightAnimator { get; set; }
    public List<Particles> ParticleSystems { get; set; } = [];
    public List<Graphic> EdgeLightGraphics { get; set; } = [];

    /// <summary>
    /// Reads back the flag that Show and FadeOut set, so it turns false as soon as a fade begins,
    /// not when it ends.
    /// </summary>
    public bool IsShowing() => EdgeLightAnimator.GetBool(ShowId);

    public void Show()
    {
        if (LocalGroupUtils.IsExp17GroupB())
            return;
        SetAnimatorShow(true);
        PlayParticle();
    }

    public void FadeOut()
    {
        SetAnimatorShow(false);
        StopParticle();
    }

    public void SetEdgeLightColor(Color color)
    {
        if (LocalGroupUtils.IsExp17GroupB())
            return;
        SetParticleColor(color);
        EdgeLightGraphics.ForEach(graphic => graphic.Color = color);
    }

    private void SetAnimatorShow(bool value) => EdgeLightAnimator.SetBool(ShowId, value);

    private void PlayParticle() => ParticleSystems.ForEach(system => system.Play(withChildren: false));

    /// <summary>
    /// Ends only the birth of particles, so those alive run out by themselves. Children are left
    /// out, so each system must stand in the list itself.
    /// </summary>
    private void StopParticle() => ParticleSystems.ForEach(system => system.StopEmitting(withChildren: false));

    private void SetParticleColor(Color color) => ParticleSystems.ForEach(system => system.StartColor = color);
}

/// <summary>Keeps the edge light on from a certain combo count.</summary>
public sealed class ComboEdgeLightController : Component
{
    public required ComboEdgeLight ComboEdgeLight { get; set; }
    public int RaiseStartComboValue { get; set; } = 5;

    public void OnComboChange(int comboValue)
    {
        // With the default of 5, a rise from 4 to 5 shows the light, 6 changes nothing, and a
        // reset to 1 fades it.
        var isWanted = NeedShow(comboValue);
        if (isWanted && !ComboEdgeLight.IsShowing())
            ComboEdgeLight.Show();
        else if (!isWanted && ComboEdgeLight.IsShowing())
            ComboEdgeLight.FadeOut();
    }

    public bool NeedShow(int comboValue) => comboValue >= RaiseStartComboValue;
}

/// <summary>Announces a colour at certain combo counts.</summary>
public sealed class ComboEdgeColorController : Component
{
    public List<ColorMap> Colors { get; set; } = [];
    public GameEvent<Color> OnColorChangeEvent { get; } = new();

    public void OnComboChange(int comboValue)
    {
        // A count without an entry raises nothing, so the last colour stands.
        if (Colors.Find(map => map.ComboValue == comboValue) is { } found)
            OnColorChangeEvent.Invoke(found.Color);
    }

    public sealed record ColorMap(Color Color, int ComboValue);
}
