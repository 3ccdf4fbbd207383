namespace Vantrel.Engine.Drawing;

/// <summary>Moves the marked renderers into <see cref="DrawPass.Collected"/>, so that they lie on the slot bar.</summary>
public sealed class CollectedObjects : MaskPass;
