using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>The module, as its sources see it.</summary>
internal interface IRemoteConfigModule : IModule
{
    /// <summary>If the source already has a service, that one stays and the new one is ignored.</summary>
    void Register(RemoteSource remoteSource, IRemoteConfigService service);
}
