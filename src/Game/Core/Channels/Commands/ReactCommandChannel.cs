namespace Vantrel.Game.Core.Channels.Commands;

/// <summary>Hands commands from whoever makes them to whoever shows them.</summary>
public sealed class ReactCommandChannel : ScriptableSubject<IReactiveCommand>;
