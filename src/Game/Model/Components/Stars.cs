using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.Components;

public interface IStars
{
    ReadOnlyValue<int> Stars { get; }

    void AddStars(int stars);
}

/// <summary>The stars earned in one play.</summary>
public sealed class Stars : IStars, IGameComponent
{
    private readonly Value<int> _stars = new();

    ReadOnlyValue<int> IStars.Stars => _stars;

    public void Bind(IGame game) { }
    public void OnStart() { }
    public void AddStars(int stars) => _stars.Value += Math.Max(0, stars);
    public void OnReset() => _stars.Value = 0;
    public void OnRelease() => _stars.Dispose();
}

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
