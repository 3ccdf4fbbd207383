namespace Vantrel.Engine.Interface.Controls;

/// <summary>Draws nothing and does nothing, but no tap inside its rectangle reaches what lies below.</summary>
public sealed class Blocker : Selectable;
