namespace Vantrel.Engine.Storage;

/// <summary>Keeps a member out of a record's JSON.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotStoredAttribute : Attribute;
