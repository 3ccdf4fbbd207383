namespace Vantrel.Framework.Kernel;

/// <summary>Sets the level of the kernel's own log lines.</summary>
public sealed class CoreSetting : ModuleSetting;
