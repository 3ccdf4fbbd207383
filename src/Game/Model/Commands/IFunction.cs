using Vantrel.Game.Core.Channels.Commands;

namespace Vantrel.Game.Model.Commands;

/// <summary>What a booster or prop does to a running level.</summary>
public interface IFunction : IReactiveCommand, IDisposable;
