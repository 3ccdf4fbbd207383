/*
 * Creates the loading-time logic around the provider's ILoadingTimeAnnotation service, or returns
 * null when there is none, so that OnNext and OnCreateAsync need no null check.
 */
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Registers;

namespace Vantrel.Game.Logic.Analytics;

public sealed class ScriptableLoadingTimeAnnotationLogic : ScriptableLogic
{
    public required ScriptableServiceProvider ServiceProvider { get; set; }

    public override ILogic? CreateLogic() =>
        ServiceProvider.GetService<ILoadingTimeAnnotation>().Service is { } service ? new GameLoadingTimeAnnotationLogic(service) : null;
}
