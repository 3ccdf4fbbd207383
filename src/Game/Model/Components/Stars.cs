using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.Components;

public interface IStars
{
    ReadOnlyValue<int> Stars { get; }

    /// <summary>The sets that a skill has taken off the board, but whose stars come only when the player sees it.</summary>
    int SetsToCome { get; set; }

    void AddStars(int stars);

    /// <summary>Call it when a merge is seen to end. Returns what the merge has earned.</summary>
    int EndMerge();
}

/// <summary>The stars earned in one play.</summary>
public sealed class Stars : IStars, IGameComponent
{
    private readonly Value<int> _stars = new();
    private readonly Queue<int> _merging = new();

    ReadOnlyValue<int> IStars.Stars => _stars;
    public int SetsToCome { get; set; }

    public void Bind(IGame game) { }
    public void OnStart() { }
    public void AddStars(int stars) => _stars.Value += Math.Max(0, stars);

    /// <summary>The stars count at once, but fly only when the merge is seen to end.</summary>
    public void AddStarsOfMerge(int stars)
    {
        _merging.Enqueue(stars);
        AddStars(stars);
    }

    public int EndMerge() => _merging.TryDequeue(out var stars) ? stars : 0;

    public void OnReset()
    {
        _stars.Value = SetsToCome = 0;
        _merging.Clear();
    }

    public void OnRelease() => _stars.Dispose();
}
