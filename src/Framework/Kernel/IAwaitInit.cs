namespace Vantrel.Framework.Kernel;

/// <summary>Something whose start can be awaited.</summary>
public interface IAwaitInit
{
    Task<InitResult> InitTask { get; }
}
