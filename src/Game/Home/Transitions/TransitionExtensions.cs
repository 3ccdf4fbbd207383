/*
 * Registers the cover's flow. The gateway is a singleton because the previous scene's name must
 * outlive that scene; the rest is scoped.
 */
using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Home.Transitions;

public static class TransitionExtensions
{
    public static IDependencyCollection AddTransition(this IDependencyCollection collection) => collection
        .AddSingleton<ITransitionGateway, TransitionGateway>()
        .AddScoped<ITransitionInteractor, TransitionInteractor>()
        .AddScoped<ITransitionPresenter, TransitionPresenter>()
        .AddScoped<TransitionPresentation>();
}
