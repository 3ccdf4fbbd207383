namespace Vantrel.Framework.Kernel.Markers;

/// <summary>Marks an interface under which the module that implements it can be resolved.</summary>
[AttributeUsage(AttributeTargets.Interface)]
public sealed class APIAttribute : Attribute;
