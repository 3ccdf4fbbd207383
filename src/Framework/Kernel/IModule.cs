namespace Vantrel.Framework.Kernel;

/// <summary>A part of the framework that owns services and offers public interfaces.</summary>
public interface IModule
{
    /// <summary>The services that have joined.</summary>
    ICollection<object> Services { get; }
    ModuleSetting? ModuleSetting { get; }

    void Init();
}
