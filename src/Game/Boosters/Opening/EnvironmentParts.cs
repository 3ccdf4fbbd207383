using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Boosters.Opening;

// The components from which the environment of a booster's show is put together: its camera, its shade, its rim light, its moments.

/// <summary>Has an environment's own camera drawn over the scene for as long as it is enabled.</summary>
public sealed class CameraAttacher : Component
{
    public required CameraAnchor BaseCameraAnchor { get; set; }
    public required Camera AttachedCamera { get; set; }

    protected override void OnEnable() => BaseCameraAnchor.Value?.AddOverlay(AttachedCamera);

    protected override void OnDisable() => BaseCameraAnchor.Value?.RemoveOverlay(AttachedCamera);
}

/// <summary>Finds the point of one camera's world that covers a point of another's on the screen.</summary>
public sealed class PositionConversion : Component
{
    public required Camera SourceCamera { get; set; }
    public required Camera TargetCamera { get; set; }

    public static Vector3 Convert(Vector3 position, Camera sourceCamera, Camera targetCamera, float z) =>
        Cameras.Convert(position, sourceCamera, targetCamera, z);

    public Vector3 SourceToTarget(Vector3 position, float z) => Convert(position, SourceCamera, TargetCamera, z);

    public Vector3 TargetToSource(Vector3 position, float z) => Convert(position, TargetCamera, SourceCamera, z);
}

/// <summary>Dims the screen behind a booster.</summary>
public sealed class MaskController : Component
{
    public required Image Mask { get; set; }
    public float MaskAlpha { get; set; } = 0.8f;

    public Tween ShowMask(float duration) => Mask.FadeTo(MaskAlpha, duration);

    public Tween HideMask(float duration) => Mask.FadeTo(0, duration).Ease(Ease.InQuad);
}

/// <summary>Dims the screen, and then lets the items on the highlight layer come out of the dark.</summary>
public sealed class HighLightController : Component
{
    /// <summary>Lies under the highlighted items.</summary>
    public required Image PreviousMask { get; set; }

    /// <summary>Lies over the highlighted items.</summary>
    public required Image Mask { get; set; }

    public float MaskAlpha { get; set; } = 0.5f;

    public Tween ShowMask(float duration) => Mask.FadeTo(MaskAlpha, duration);

    /// <summary>Fades the upper mask out while the lower one darkens to match, so that only the highlighted items brighten.</summary>
    public Tween ShowHighLight(float duration) =>
        Mask.FadeTo(0, duration).Ease(Ease.Linear).WhenUpdated(() => PreviousMask.Alpha = 1 - (1 - MaskAlpha) / (1 - Mask.Alpha));

    public Tween HideMask(float duration) => PreviousMask.FadeTo(0, duration).Ease(Ease.InQuad);

    public void SetHighLight(Node target) => target.Layer = Layer.HighLight;

    public void ClearHighLight(Node target) => target.Layer = Layer.Default;
}

/// <summary>Marks a node and all below it for the rim light.</summary>
public sealed class RenderingLayerMaskController : Component
{
    /// <summary>The number of the bit, counted from 1.</summary>
    public int RenderingLayerMask { get; set; }

    public void Set(Node target) => SetRenderingLayerMask(target, enable: true);

    public void UnSet(Node target) => SetRenderingLayerMask(target, enable: false);

    private void SetRenderingLayerMask(Node target, bool enable)
    {
        var bit = MaskPass.Bit(RenderingLayerMask);
        foreach (var renderer in target.AllBelow<MeshRenderer>())
            renderer.RenderMask = enable ? renderer.RenderMask | bit : renderer.RenderMask & ~bit;
    }
}

/// <summary>Holds the material of an environment's rim light.</summary>
public sealed class MaterialModifier : Component
{
    public required Material Material { get; set; }

    public void SetColor(Color color) => Material.Color = color;
}

/// <summary>The three moments of a booster's animation, to which its environment binds sounds and effects.</summary>
public abstract class BoosterAnimationEvents : Component
{
    public GameEvent EnterEvent { get; } = new();
    public GameEvent WorkEvent { get; } = new();
    public GameEvent ExitEvent { get; } = new();

    public void RaiseEnterEvent() => EnterEvent.Invoke();

    public void RaiseWorkEvent() => WorkEvent.Invoke();

    public void RaiseExitEvent() => ExitEvent.Invoke();
}

public sealed class StopwatchAnimationEvents : BoosterAnimationEvents;

public sealed class UFOAnimationEvents : BoosterAnimationEvents;
