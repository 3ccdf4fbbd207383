namespace Vantrel.Game.Model.Messages;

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

/// <summary>Why a play was lost.</summary>
public enum GameOverForm
{
    OutOfBox = 0,
    TimeOut = 1,
}

/// <summary>A lost play goes on.</summary>
public sealed record Resurrection(GameOverForm GameOverForm) : Message<Resurrection>
{
    public static Resurrection CreateInstance(GameOverForm gameOverForm) => new(gameOverForm);
}

/// <summary>The player has accepted the loss.</summary>
public sealed record GameFail(GameOverForm GameOverForm) : Message<GameFail>
{
    public static GameFail CreateInstance(GameOverForm gameOverForm) => new(gameOverForm);
}
