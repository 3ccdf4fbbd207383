using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>The module, as its sources see it.</summary>
internal interface IRemoteConfigModule : IModule
{
    /// <summary>The first service of a source stays.</summary>
    void Register(RemoteSource remoteSource, IRemoteConfigService service);
}
