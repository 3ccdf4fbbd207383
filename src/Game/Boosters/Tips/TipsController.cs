using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Boosters.Tips;

/// <summary>Lifts, enlarges and outlines the hinted items, and lets them go again.</summary>
public sealed class TipsController
{
    private const float LiftHeight = 1, HintScale = 1.25f, HintDuration = 0.2f;
    private const float CancelDuration = 0.1f;

    private readonly List<Node> _hinted = [];
    private readonly OrderedDictionary<Node, Tween> _tweens = [];

    public IReadOnlyCollection<Node> HintedGameObjects => _hinted;

    /// <summary>Whether an item still lies in the box. Any other belongs to the slot bar or to a skill, and is not touched.</summary>
    public Func<Node, bool>? IsExecutable { get; set; }

    /// <summary>The scale of an item while it is not hinted.</summary>
    public Func<Node, float> RestingScale { get; set; } = static _ => ModelOptimizationData.GetModelScale();

    public void Hint(IEnumerable<Node> items)
    {
        if (_hinted.Count > 0)
            return;
        EndTweens(complete: false);
        foreach (var item in items.Where(IsInBox))
        {
            _hinted.Add(item);
            _tweens[item] = Tweens.Sequence()
                .Join(item.MoveYTo(item.Position.Y + LiftHeight, HintDuration))
                .Join(Enlarge(item));
            item.Get<Body>()?.Kinematic = true;
            item.Layer = Layer.Outline;
        }
    }

    /// <summary>An item that an ad has made even bigger stays so.</summary>
    private Tween Enlarge(Node item) => item.ScaleTo(Math.Max(HintScale, RestingScale(item)), HintDuration);

    /// <summary>Gives a hinted item back the looks that the pointer takes from it when it slides off.</summary>
    public void Refresh()
    {
        foreach (var item in _hinted)
        {
            if (!IsInBox(item) || item.Layer == Layer.Outline)
                continue;
            item.Layer = Layer.Outline;
            _tweens[item].Kill(complete: true);
            _tweens[item] = Enlarge(item);
        }
    }

    private bool IsInBox(Node item) => item.Alive() && IsExecutable?.Invoke(item) != false;

    private void EndTweens(bool complete)
    {
        foreach (var (item, tween) in _tweens)
            tween.Kill(complete && IsInBox(item));
        _tweens.Clear();
    }

    /// <summary>Lets the hinted items go. They shrink back to their size while they fall.</summary>
    public void CancelAllHinted()
    {
        EndTweens(complete: _hinted.Count == 0);
        foreach (var item in _hinted.ToArray())
        {
            if (LetGo(item))
                _tweens[item] = item.ScaleTo(RestingScale(item), CancelDuration);
        }
    }

    /// <summary>Lets the hinted items go, and gives them their size back at once.</summary>
    public void ClearAllHinted()
    {
        EndTweens(complete: true);
        foreach (var item in _hinted.ToArray())
            ClearHinted(item);
    }

    public void ClearHinted(Node item)
    {
        if (!_hinted.Contains(item))
        {
            Log.Info("TipsController ClearHinted !IsHinted ");
            return;
        }

        Log.Info($"TipsController ClearHinted {item}");
        if (_tweens.Remove(item, out var tween))
        {
            Log.Info($"TipsController KillScaleTween {item}");
            tween.Kill();
        }

        if (LetGo(item))
            item.LocalScale = new Vector3(RestingScale(item));
    }

    /// <summary>Ends the hint on one item. Returns true if the item is still in the box, and so falls back into the pile.</summary>
    private bool LetGo(Node item)
    {
        _hinted.Remove(item);
        item.Layer = Layer.Default;
        if (!IsInBox(item))
            return false;
        item.Get<Body>()?.Kinematic = false;
        return true;
    }
}
