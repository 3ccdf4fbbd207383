/*
 * Pairs the service with a flag, so callers can test Found instead of comparing with null.
 */
namespace Vantrel.Game.Core.Injection;

public static class ServiceProviderExtension
{
    public static (T? Service, bool Found) GetService<T>(this IServiceProvider serviceProvider) where T : class
    {
        var service = (T?)serviceProvider.GetService(typeof(T));
        return (service, service != null);
    }
}
