using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.Model.Rules;

/// <summary>The codes under which the profile stores how a level ended.</summary>
public static class GameResults
{
    public const int Won = 1;
    public const int TimeOut = 2;
    public const int OutOfBox = 3;

    public static int ConvertGameOverForm(GameOverForm gameOverForm) => gameOverForm switch
    {
        GameOverForm.OutOfBox => OutOfBox,
        GameOverForm.TimeOut => TimeOut,
        _ => throw new ArgumentOutOfRangeException(nameof(gameOverForm)),
    };
}
