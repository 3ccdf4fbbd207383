namespace Vantrel.Framework.Kernel.Markers;

/// <summary>Marks a module, for the reader: its registration does not depend on it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ModuleAttribute : Attribute;
