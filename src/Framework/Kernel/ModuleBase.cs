namespace Vantrel.Framework.Kernel;

public enum ModuleStatus { Uninitialized, Initialized, InitializeFailed }

public enum InitResult { Success, Failure }

/// <summary>A module with a status that it sets itself, and a start that can be awaited.</summary>
public abstract class ModuleBase : IModule, IAwaitInit, IStatus<ModuleStatus>
{
    private readonly Completion<InitResult> _started = new();
    private readonly Value<ModuleStatus> _status = new();

    public abstract ModuleSetting? ModuleSetting { get; }
    public abstract ILogger Logger { get; }
    public ICollection<object> Services { get; } = new HashSet<object>();
    public ReadOnlyValue<ModuleStatus> CurrentStatus => _status;
    public bool InitSucceed => _status.Value == ModuleStatus.Initialized;

    /// <summary>Completes with the first status set. Its waiters go on in the order in which they began to wait.</summary>
    public Task<InitResult> InitTask => _started.Wait();

    void IModule.Init()
    {
        Logger.Debug("Init");
        Init();
    }

    protected abstract void Init();

    public virtual void SetStatus(ModuleStatus status)
    {
        lock (_status)
        {
            if (_status.Value == status)
                return;
            _status.Value = status;
            Logger.Debug($"SetStatus : {status}");
        }
        if (status != ModuleStatus.Uninitialized)
            _started.TrySet(status == ModuleStatus.Initialized ? InitResult.Success : InitResult.Failure);
    }
}
