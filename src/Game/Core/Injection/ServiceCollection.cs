using System.ComponentModel.Design;

namespace Vantrel.Game.Core.Injection;

/// <summary>The small set of performance and logging services, some made on first request.</summary>
public sealed class ServiceCollection : IServiceProvider
{
    private readonly ServiceContainer _container = new();

    public void AddScoped<TService, TImplementation>() where TImplementation : TService, new() =>
        _container.AddService(typeof(TService), (_, _) => new TImplementation());

    public void AddService<T>(T service) where T : class => _container.AddService(typeof(T), service);

    public T? GetService<T>() where T : class => (T?)GetService(typeof(T));

    public object? GetService(Type serviceType) => _container.GetService(serviceType);
}
