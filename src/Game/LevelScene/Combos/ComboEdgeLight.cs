using Vantrel.Game.Tracking;

namespace Vantrel.Game.LevelScene.Combos;

/// <summary>The light along the screen's edges during a long combo.</summary>
public sealed class ComboEdgeLight : Component
{
    public const string ShowSwitch = "Show";

    public required StatePlayer EdgeLightAnimator { get; set; }
    public List<Particles> ParticleSystems { get; set; } = [];
    public List<Graphic> EdgeLightGraphics { get; set; } = [];

    public bool IsShowing() => EdgeLightAnimator.GetBool(ShowSwitch);

    public void Show()
    {
        if (LocalGroupUtils.IsExp17GroupB())
            return;
        EdgeLightAnimator.SetBool(ShowSwitch, true);
        ParticleSystems.ForEach(system => system.Play(withChildren: false));
    }

    public void FadeOut()
    {
        EdgeLightAnimator.SetBool(ShowSwitch, false);
        ParticleSystems.ForEach(system => system.StopEmitting(withChildren: false));
    }

    public void SetEdgeLightColor(Color color)
    {
        if (LocalGroupUtils.IsExp17GroupB())
            return;
        ParticleSystems.ForEach(system => system.StartColor = color);
        EdgeLightGraphics.ForEach(graphic => graphic.Color = color);
    }
}
