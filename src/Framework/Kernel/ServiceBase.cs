/*
 * Gives services a guarded start and a status that can be watched. The module calls the explicit
 * Init, which checks the settings, joins the module and hands over to the subclass's Init; the
 * subclass reports its outcome through SetStatus.
 */
namespace Vantrel.Framework.Kernel;

public enum ServiceStatus { Uninitialized, Initialized, InitializeFailed }

/// <summary>A service with a status that it sets itself.</summary>
public abstract class ServiceBase<TModule> : IService<TModule>, IStatus<ServiceStatus> where TModule : class, IModule
{
    private readonly Value<ServiceStatus> _status = new();

    public abstract ServiceSetting? ServiceSetting { get; }
    public abstract ILogger Logger { get; }
    public ReadOnlyValue<ServiceStatus> CurrentStatus => _status;
    public bool InitSucceed => _status.Value == ServiceStatus.Initialized;

    /// <summary>Null until the service has joined its module.</summary>
    protected TModule Module { get; private set; } = null!;

    void IService<TModule>.Init(TModule module)
    {
        if (ServiceSetting is not { Enable: true })
        {
            Logger.Debug($"{this} Disabled");
            return;
        }
        // Only a successful start blocks another; after InitializeFailed the service can be
        // started again.
        if (InitSucceed)
            return;
        // Set before the subclass's Init, which may already use Module.
        Module = module;
        module.Services.Add(this);
        Logger.Debug("Init");
        Init(module);
    }

    protected abstract void Init(TModule module);

    public virtual void SetStatus(ServiceStatus status)
    {
        lock (_status)
        {
            // Setting the same status again is neither stored nor logged.
            if (_status.Value == status)
                return;
            _status.Value = status;
        }
        Logger.Debug($"SetStatus : {status}");
    }
}
