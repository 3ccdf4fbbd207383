using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Slots;

/// <summary>Warns while the slot bar is one item short of full.</summary>
public sealed class CollectWarning : CollectBehaviour
{
    private static readonly Vector3 _scaleWithExtraSlot = new(1, 0.94f, 1);

    private int _collectCapacity = SlotCapacity.Standard;
    private bool _isWarning;

    public required Node ScaleAdaptTarget { get; set; }

    /// <summary>Raised by every insert that leaves just one place free.</summary>
    public GameEvent OnWarning { get; } = new();

    /// <summary>Raised when the danger has passed.</summary>
    public GameEvent OnWarningCancel { get; } = new();

    /// <summary>Raised when a new play cuts the warning short.</summary>
    public GameEvent OnWarningStop { get; } = new();

    protected override IDisposable AddHandler() => Disposable.Combine(
        base.AddHandler(),
        Broker.Default.Subscribe<GameUI.Play>(_ => ResetState()),
        Broker.Default.Subscribe<BoxAdderMessage>(_ => OnExtraSlot()));

    protected override void OnCollectionInsertNext(Insert insert)
    {
        if (!NeedWarning(insert))
        {
            EndWarning(RaiseWarningCancel);
            return;
        }

        _isWarning = true;
        RaiseWaring();
    }

    public bool NeedWarning(Insert insert) => insert.MergeCollection is null && insert.Snapshot.Count == _collectCapacity - 1;

    public void ResetState()
    {
        EndWarning(RaiseWarningStop);
        _collectCapacity = SlotCapacity.Standard;
        ScaleAdaptTarget.LocalScale = Vector3.One;
    }

    /// <summary>
    /// Both the button and the magic tile can grant the extra place. There is only one, so the capacity is set, not raised.
    /// </summary>
    private void OnExtraSlot()
    {
        EndWarning(RaiseWarningCancel);
        _collectCapacity = SlotCapacity.WithExtraSlot;
        ScaleAdaptTarget.LocalScale = _scaleWithExtraSlot;
    }

    private void EndWarning(Action announce)
    {
        if (!_isWarning)
            return;
        _isWarning = false;
        announce();
    }

    public void RaiseWaring() => OnWarning.Invoke();

    public void RaiseWarningCancel() => OnWarningCancel.Invoke();

    public void RaiseWarningStop() => OnWarningStop.Invoke();
}

/// <summary>The look of the slot bar's warning.</summary>
public sealed class GridWarning : Component
{
    public const string Warning = "Warning";
    public const string None = "None";

    public required StatePlayer Animator { get; set; }

    public void SetWarning(bool isOn) => Animator.SetBool(Warning, isOn);

    /// <summary>Ends the warning at once, without its fade.</summary>
    public void Cancel()
    {
        // The player first takes in that the warning was switched off. Otherwise it would start the fade after the jump below.
        Animator.Evaluate();
        Animator.Play(None);
    }
}
