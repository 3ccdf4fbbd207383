/*
 * Exposes a star count to read, with AddStars as the way to raise it.
 */
namespace Vantrel.Game.Model.Components;

public interface IStars
{
    ReadOnlyValue<int> Stars { get; }

    void AddStars(int stars);
}
