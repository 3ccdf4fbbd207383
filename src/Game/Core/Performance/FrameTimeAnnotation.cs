using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Core.Performance;

/// <summary>Sets one page stage when it is enabled and another when it is disabled. Nothing in the game uses it.</summary>
public sealed class FrameTimeAnnotation : Component
{
    private IFrameTimeAnnotation? _frameTimeAnnotation;

    public required ScriptableServiceProvider ServiceProvider { get; set; }

    public PageStage EnterPageStage { get; set; }

    public PageStage ExitPageStage { get; set; }

    protected override void OnCreate()
    {
        (_frameTimeAnnotation, var found) = ServiceProvider.GetService<IFrameTimeAnnotation>();
        if (!found)
            Remove();
    }

    protected override void OnEnable() => SetPageStage(EnterPageStage);

    public void SetPageStage(PageStage pageStage) => _frameTimeAnnotation?.Set(new Annotation(PageStage: pageStage));

    protected override void OnDisable() => SetPageStage(ExitPageStage);
}
