namespace Vantrel.Framework.Kernel;

/// <summary>A part of the framework that owns services and offers public interfaces.</summary>
public interface IModule
{
    /// <summary>The services that have joined.</summary>
    ICollection<object> Services { get; }
    ModuleSetting? ModuleSetting { get; }

    void Init();
}

/// <summary>One of a module's connections to the outside.</summary>
public interface IService<in TModule>
{
    /// <summary>Joins the module and starts, unless the service's settings are missing or switch it off.</summary>
    void Init(TModule module);
}

/// <summary>A part of the framework that only uses modules. It starts after them, and only when its settings enable it.</summary>
public interface IExtension
{
    ExtensionSetting? ExtensionSetting { get; }

    void Init();
}

/// <summary>Something whose status can be read and watched.</summary>
public interface IStatus<T>
{
    ReadOnlyValue<T> CurrentStatus { get; }
}

/// <summary>Something whose start can be awaited.</summary>
public interface IAwaitInit
{
    Task<InitResult> InitTask { get; }
}
