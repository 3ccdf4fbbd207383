using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Entry;

namespace Vantrel.Game.Home;

/// <summary>The registrations of the home screen's flows.</summary>
public static class HomeExtensions
{
    public static IDependencyCollection AddHomeEnter(this IDependencyCollection collection) => collection
        .AddScoped<IHomeEnterInteractor, HomeEnterInteractor>()
        .AddScoped<IHomeEnterPresenter, HomeEnterPresenter>()
        .AddScoped<HomeEnterPresentation>();

    public static IDependencyCollection AddHomePlayButtonEnter(this IDependencyCollection collection) => collection
        .AddScoped<IPlayButtonEnterInteractor, PlayButtonEnterInteractor>()
        .AddScoped<IPlayButtonEnterGateway, PlayButtonEnterGateway>()
        .AddScoped<IPlayButtonEnterPresenter, PlayButtonEnterPresenter>()
        .AddScoped<PlayButtonEnterPresentation>();
}
