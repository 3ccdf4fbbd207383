namespace Vantrel.Game.Core;

/// <summary>Names the address at which a data table's asset is found.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class AddressablePathAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}
