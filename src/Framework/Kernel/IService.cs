namespace Vantrel.Framework.Kernel;

/// <summary>One of a module's connections to the outside.</summary>
public interface IService<in TModule>
{
    /// <summary>Joins the module and starts, unless the service's settings are missing or switch it off.</summary>
    void Init(TModule module);
}
