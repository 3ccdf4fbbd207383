using Vantrel.Game.Model.Entities.Roles;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Messages;

/// <summary>An item was tapped in a running play.</summary>
public sealed record Click(IClickable Clickable) : Message<Click>
{
    public static Click CreateInstance(IClickable clickable) => new(clickable);
}

/// <summary>The last items have merged. It comes before the <see cref="Insert"/> of the item that completed the board.</summary>
public sealed record Victory : Message<Victory>
{
    public static Victory CreateInstance() => new();
}

/// <summary>The play is lost, unless the player revives it.</summary>
public sealed record GameOver(GameOverForm GameOverForm) : Message<GameOver>
{
    public static GameOver CreateInstance(GameOverForm gameOverForm) => new(gameOverForm);
}

/// <summary>The player has accepted the loss.</summary>
public sealed record GameFail(GameOverForm GameOverForm) : Message<GameFail>
{
    public static GameFail CreateInstance(GameOverForm gameOverForm) => new(gameOverForm);
}

/// <summary>A lost play goes on.</summary>
public sealed record Resurrection(GameOverForm GameOverForm) : Message<Resurrection>
{
    public static Resurrection CreateInstance(GameOverForm gameOverForm) => new(gameOverForm);
}
