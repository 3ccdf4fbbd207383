/*
 * Creates the frame-time logic around the provider's IFrameTimeAnnotation service, or returns null
 * when there is none, so that no logic exists without a tuner.
 */
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Registers;

namespace Vantrel.Game.Logic.Analytics;

public sealed class ScriptableFrameTimeAnnotationLogic : ScriptableLogic
{
    public required ScriptableServiceProvider ServiceProvider { get; set; }

    public override ILogic? CreateLogic() =>
        ServiceProvider.GetService<IFrameTimeAnnotation>().Service is { } service ? new GameFrameTimeAnnotationLogic(service) : null;
}
