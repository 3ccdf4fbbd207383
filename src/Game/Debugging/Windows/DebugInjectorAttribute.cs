namespace Vantrel.Game.Debugging.Windows;

/// <summary>Marks a panel that becomes a tab of the main debug window once it is in the <see cref="PanelRegistry"/>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DebugInjectorAttribute : Attribute;
