namespace Vantrel.Engine.Storage;

/// <summary>
/// Puts a private field or an auto-property into a record's JSON; public fields are stored without it. Given no name,
/// a field is stored under its own and a property under that of its backing field, "&lt;Name&gt;k__BackingField".
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class StoredAttribute(string? name = null) : Attribute
{
    public string? Name => name;
}
