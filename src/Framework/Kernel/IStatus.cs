namespace Vantrel.Framework.Kernel;

/// <summary>Something whose status can be read and watched.</summary>
public interface IStatus<T>
{
    ReadOnlyValue<T> CurrentStatus { get; }
}
