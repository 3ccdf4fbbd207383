namespace Vantrel.Game.Core.Injection;

/// <summary>The asset through which scenes reach the service collection. It has no services until loading has filled it.</summary>
public sealed class ScriptableServiceProvider : SettingsAsset, IServiceProvider
{
    private IServiceProvider? _serviceProvider;

    public void SetServiceProvider(IServiceProvider serviceProvider) => _serviceProvider = serviceProvider;

    public object? GetService(Type serviceType) => _serviceProvider?.GetService(serviceType);
}
