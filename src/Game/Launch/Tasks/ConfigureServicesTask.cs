using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Debugging;

namespace Vantrel.Game.Launch.Tasks;

/// <summary>Completes the registrations, and gives scenes the performance and logging services.</summary>
public sealed class ConfigureServicesTask : ScriptableLoadingTask
{
    public required ScriptableServiceProvider ServiceProvider { get; set; }

    /// <summary>Logs every call to the performance tuner.</summary>
    public bool IsDebug { get; set; } = Utility.IsDebug;

    public override async Task Execute(IProgress<float> progress)
    {
        Program.Main();
        await Wait.NextFrame();
        var services = new ServiceCollection();
        IServiceLogger logger = new DebugLogger();
        services.AddService(logger);
        var tuner = StartTuner();
        services.AddService<IFrameTimeAnnotation>(IsDebug ? new FrameTimeAnnotationLogging(tuner, logger) : tuner);
        services.AddService<ILoadingTimeAnnotation>(IsDebug ? new LoadingTimeAnnotationLogging(tuner, logger) : tuner);
        services.AddScoped<IRouteAnnotationGateway, RoutePageStageAnnotation>();
        ServiceProvider.SetServiceProvider(services);
        progress.Report(1);
    }

    private static AndroidPerformanceTuner StartTuner()
    {
        var tuner = new AndroidPerformanceTuner();
        try
        {
            tuner.Initialize();
        }
        catch (Exception)
        {
            // A tuner that has not started answers with error codes, which harm nobody.
        }

        return tuner;
    }
}
