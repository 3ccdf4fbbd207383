namespace Vantrel.Game.Core.Injection;

public enum Lifetime
{
    /// <summary>One instance for the root collection and all its scopes.</summary>
    Singleton,

    /// <summary>One instance for each scope.</summary>
    Scoped,

    /// <summary>A new instance for each request.</summary>
    Transient,
}

/// <summary>Takes registrations: which class is built when a type is asked for, and how long it lives.</summary>
public interface IDependencyCollection
{
    void AddDescriptor(Type declaration, Type implementation, Lifetime lifetime);
}
