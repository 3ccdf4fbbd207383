namespace Vantrel.Game.Model.Messages;

/// <summary>A lost play goes on.</summary>
public sealed record Resurrection(GameOverForm GameOverForm) : Message<Resurrection>
{
    public static Resurrection CreateInstance(GameOverForm gameOverForm) => new(gameOverForm);
}
