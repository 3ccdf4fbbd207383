namespace Vantrel.Framework.Kernel;

/// <summary>Marks a module, for the reader: its registration does not depend on it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ModuleAttribute : Attribute;

/// <summary>Marks an extension. Without it the kernel does not register one.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ExtensionAttribute : Attribute;

/// <summary>Marks an interface under which the module that implements it can be resolved.</summary>
[AttributeUsage(AttributeTargets.Interface)]
public sealed class APIAttribute : Attribute;

/// <summary>
/// Marks a class and, inside it, the static functions that are called once when everything is registered. Nothing in the game uses it.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Method)]
public sealed class LauncherAttribute : Attribute;
