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
