/*
 * Registers the services of the scene's background and of the drifting icons, all as scoped.
 * Within one scope the icons' presenter therefore writes to the same FlowIconsPresentation that
 * other consumers receive.
 */
using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Home.Entry;

public static class BackgroundExtensions
{
    public static IDependencyCollection AddBackground(this IDependencyCollection collection) => collection
        .AddScoped<IBackgroundLoadInteractor, BackgroundLoadInteractor>()
        .AddScoped<IBackgroundGateway, BackgroundDatabase>()
        .AddScoped<IBackgroundLoader, BackgroundLoader>();

    public static IDependencyCollection AddBackgroundFlowIcons(this IDependencyCollection collection) => collection
        .AddScoped<IFlowIconsInteractor, FlowIconsInteractor>()
        .AddScoped<IFlowIconsPresenter, FlowIconsPresenter>()
        .AddScoped<FlowIconsPresentation>()
        .AddScoped<IFlowIconsGateway, FlowIconsDatabase>();
}
