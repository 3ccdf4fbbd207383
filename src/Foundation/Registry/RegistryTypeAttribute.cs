namespace Vantrel.Foundation.Registry;

/// <summary>Names the start-up phase in which <see cref="AutoRegistry"/> sets a class up.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RegistryTypeAttribute(Phase loadType) : Attribute
{
    public Phase LoadType => loadType;
}
