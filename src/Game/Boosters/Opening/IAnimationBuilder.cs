namespace Vantrel.Game.Boosters.Opening;

/// <summary>Makes the show of a booster, which starts by itself.</summary>
public interface IAnimationBuilder
{
    Tween Build();
}
