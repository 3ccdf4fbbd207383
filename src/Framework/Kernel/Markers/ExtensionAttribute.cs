namespace Vantrel.Framework.Kernel.Markers;

/// <summary>Marks an extension. Without it the kernel does not register one.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ExtensionAttribute : Attribute;
