using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.Components;

/// <summary>What a game has earned so far. A game without stars, countdown or combo counts 0 for it.</summary>
public static class Score
{
    private const float SecondsPerStar = 20;

    extension(IGame game)
    {
        public int EarnedStars => game.GetComponent<IStars>()?.Stars.Value ?? 0;

        public int SecondsLeft => game.GetComponent<ICountdown>()?.Time.Value ?? 0;

        /// <summary>One star for every twenty seconds left, rounded up.</summary>
        public int CountdownStars => (int)MathF.Ceiling(game.SecondsLeft / SecondsPerStar);

        public int FinalStars => game.EarnedStars + game.CountdownStars;

        public int MaxCombo => game.GetComponent<ICombo>()?.MaxComboCount ?? 0;
    }
}
