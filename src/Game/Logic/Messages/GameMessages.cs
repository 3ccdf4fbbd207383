using Vantrel.Game.Model.Entities.Roles;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Messages;

/// <summary>An item was tapped in a running play.</summary>
public sealed record Click(IClickable Clickable) : Message<Click>;

/// <summary>The last items have merged. It comes before the <see cref="Insert"/> of the item that completed the board.</summary>
public sealed record Victory : Message<Victory>;

/// <summary>The play is lost, unless the player revives it.</summary>
public sealed record GameOver(GameOverForm GameOverForm) : Message<GameOver>;

/// <summary>The player has accepted the loss.</summary>
public sealed record GameFail(GameOverForm GameOverForm) : Message<GameFail>;

/// <summary>A lost play goes on.</summary>
public sealed record Resurrection(GameOverForm GameOverForm) : Message<Resurrection>;
