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

public static class ServiceProviderExtension
{
    public static (T? Service, bool Found) GetService<T>(this IServiceProvider serviceProvider) where T : class
    {
        var service = (T?)serviceProvider.GetService(typeof(T));
        return (service, service is not null);
    }
}

/// <summary>The asset through which scenes reach the service collection. It has no services until loading has filled it.</summary>
public sealed class ScriptableServiceProvider : SettingsAsset, IServiceProvider
{
    private IServiceProvider? _serviceProvider;

    public void SetServiceProvider(IServiceProvider serviceProvider) => _serviceProvider = serviceProvider;

    public object? GetService(Type serviceType) => _serviceProvider?.GetService(serviceType);
}
