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

        /// <summary>What a win brings. It counts at once, even while the last bolts or fireballs are still to be seen.</summary>
        public int FinalStars => game.EarnedStars + game.StarsToCome + game.CountdownStars;

        /// <summary>Each set earns one star more than the one before it.</summary>
        private int StarsToCome => game.GetComponent<ICombo>() is { } combo && game.GetComponent<IStars>() is { } stars
            ? Enumerable.Range(combo.ComboCount.Value, stars.SetsToCome).Sum()
            : 0;

        public int MaxCombo => game.GetComponent<ICombo>()?.MaxComboCount ?? 0;
    }
}
