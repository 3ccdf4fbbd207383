namespace Vantrel.Game.Model.Entities.Roles;

public interface IMatchable : IIdentifiable
{
    bool IsMatchable { get; }

    /// <summary>Flies to the merge point as number <paramref name="index"/> of <paramref name="count"/>, and vanishes there.</summary>
    Tween OnMatch(Vector3 position, float duration, int index, int count);
}
