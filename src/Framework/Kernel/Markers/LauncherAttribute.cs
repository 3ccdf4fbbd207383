namespace Vantrel.Framework.Kernel.Markers;

/// <summary>Marks a class and, inside it, the static functions that are called once when everything is registered.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Method)]
public sealed class LauncherAttribute : Attribute;
