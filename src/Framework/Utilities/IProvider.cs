namespace Vantrel.Framework.Utilities;

/// <summary>A place that keeps one value.</summary>
public interface IProvider<T>
{
    T Data { get; set; }
}
