/*
 * Places child tweens on a time line measured in seconds and drives them from its own progress.
 * The building methods end in Place, which claims the step, extends the length and drops the
 * cached order. Show turns progress into a time, then seeks the steps forwards through ShowLater
 * or backwards through ShowEarlier, with _shown remembering the last time reached. Undo and
 * StartOver prepare the steps for another run.
 */
namespace Vantrel.Engine.Tweening;

/// <summary>Tweens, pauses and callbacks on one time line. Its own ease bends that time; the steps keep theirs.</summary>
public sealed class Sequence() : Tween(null, Ease.Linear)
{
    private readonly List<Step> _steps = [];
    /// <summary>
    /// Steps with rounds to play, sorted by Begin. Null after a step is placed; InOrder then
    /// rebuilds it together with _marks.
    /// </summary>
    private Step[]? _inOrder;
    private double[] _marks = [];
    private double _length;
    /// <summary>
    /// Start that the next Join uses. Append moves it to the end, Insert leaves it, and Prepend
    /// shifts it with the other steps.
    /// </summary>
    private double _lastAppended;
    private double _shown;

    public override float Duration => (float)_length;

    /// <summary>Starts the step at the end of everything added so far.</summary>
    public Sequence Append(Tween? step)
    {
        _lastAppended = _length;
        return Join(step);
    }

    /// <summary>Starts the step together with what was appended last.</summary>
    public Sequence Join(Tween? step) => Place(_lastAppended, step);

    public Sequence Insert(float time, Tween? step) => Place(Math.Max(0, time), step);

    public Sequence Prepend(Tween? step)
    {
        if (step is null)
            return this;
        // Prepending 1 second to a sequence of 2 moves the old steps to start 1 later and makes
        // the length 3.
        var shift = step.EndTime;
        Place(0, step, shiftOthers: shift);
        _lastAppended += shift;
        return this;
    }

    public Sequence AppendInterval(float seconds) => Append(Tweens.Interval(seconds));

    public Sequence PrependInterval(float seconds) => Prepend(Tweens.Interval(seconds));

    public Sequence AppendCallback(Action? callback) => Append(Tweens.After(0, callback));

    public Sequence InsertCallback(float time, Action? callback) => Insert(time, Tweens.After(0, callback));

    private Sequence Place(double start, Tween? step, double? shiftOthers = null)
    {
        if (step is null)
            return this;
        // The sequence's length is taken from the end times of its steps, so each needs a finite
        // one.
        if (step.IsEndless)
            throw new ArgumentException("An endless tween cannot be a step. Loop the sequence instead.", nameof(step));
        if (step.Parent is not null)
            throw new ArgumentException("A tween can be a step of one sequence only.", nameof(step));
        step.Parent = this;
        if (shiftOthers is { } shift)
        {
            for (var index = 0; index < _steps.Count; index++)
                _steps[index] = _steps[index] with { Start = _steps[index].Start + shift };
            _length += shift;
        }

        // A prepended step goes to the front of the list because the later sort is stable: steps
        // that begin together run in list order.
        _steps.Insert(shiftOthers is null ? _steps.Count : 0, new Step(start, step));
        if (step.Rounds > 0)
            _length = Math.Max(_length, start + step.EndTime);
        _inOrder = null;
        return this;
    }

    private Step[] InOrder()
    {
        if (_inOrder is not null)
            return _inOrder;
        _inOrder = [.. _steps.Where(step => step.Tween.Rounds > 0).OrderBy(step => step.Begin)];
        _marks = [.. _inOrder.SelectMany(step => new[] { step.Begin, step.End }).Distinct().Order()];
        return _inOrder;
    }

    private protected override void Show(float progress, int roundsBefore, Pass pass)
    {
        var steps = InOrder();
        var time = Math.Clamp(progress, 0, 1) * _length;
        if (time < _shown - Tolerance)
        {
            ShowEarlier(steps, time, pass);
            return;
        }

        // Stopping at every start and end keeps callbacks in order and start values right, however long the frame.
        foreach (var mark in _marks)
        {
            // Going from 0.9 to 2.1 with marks at 1 and 2 shows 1, 2 and then 2.1, so a step
            // ending at 1 is finished before one that begins at 2 reads its start value.
            if (mark > _shown && mark < time - Tolerance && !ShowLater(steps, mark, pass))
                return;
        }

        ShowLater(steps, time, pass);
    }

    private bool ShowLater(Step[] steps, double time, Pass pass)
    {
        _shown = time;
        foreach (var step in steps)
        {
            // The steps are sorted by Begin, so all the later ones are still to come as well.
            if (step.Begin > time + Tolerance * 2)
                break;
            if (step.Tween.IsComplete || !step.Tween.IsActive)
                continue;
            // The slack grows with the length because progress is a float, whose rounding is
            // multiplied by it: 1000 seconds add 0.0001.
            var isOver = step.End <= time + Tolerance * 2 + _length * 1e-7;
            // Seek takes time counted from the step's Start, delay included. Math.Max keeps a step
            // let in early by the tolerance from being sought before its Begin.
            step.Tween.Seek(isOver ? step.Tween.EndTime : Math.Max(time, step.Begin) - step.Start, pass);
            if (isOver && step.Tween.IsActive && !pass.IsInterrupted)
                step.Tween.Finish(pass.Callbacks);
            // A callback may have interrupted the pass or ended this sequence, so the remaining
            // steps must not run.
            if (pass.IsInterrupted || !IsActive)
                return false;
        }

        return true;
    }

    private void ShowEarlier(Step[] steps, double time, Pass pass)
    {
        _shown = time;
        // Runs last to first, so where several steps write the same value, the earliest one has
        // the final word. Steps that were never entered are left alone.
        for (var index = steps.Length - 1; index >= 0; index--)
        {
            if (steps[index].End > time && steps[index].Tween.HasEntered)
                steps[index].Tween.Seek(time - steps[index].Start, pass);
        }
    }

    private protected override void Undo(Pass pass)
    {
        _shown = 0;
        var steps = InOrder();
        // Reversed for the same reason: after moves from 0 to 5 and 5 to 9, the second goes back
        // to 5, then the first to 0.
        for (var index = steps.Length - 1; index >= 0; index--)
            steps[index].Tween.Rewind(pass);
    }

    private protected override void StartOver(Pass pass)
    {
        // An incremental round goes on from where the last one ended, so the steps forget their
        // start values instead of returning to them.
        if (LoopKind == LoopKind.Incremental)
            ForgetStartOfSteps();
        else
            Undo(pass);
    }

    internal override void ForgetStart()
    {
        base.ForgetStart();
        ForgetStartOfSteps();
    }

    private void ForgetStartOfSteps()
    {
        _shown = 0;
        foreach (var step in _steps)
            step.Tween.ForgetStart();
    }

    private protected override void KillSteps()
    {
        for (var index = 0; index < _steps.Count; index++)
            _steps[index].Tween.Kill();
    }

    private readonly record struct Step(double Start, Tween Tween)
    {
        /// <summary>
        /// Start is where the step's delay begins to count; Begin is where its delay is over.
        /// </summary>
        public double Begin => Start + Tween.DelayTime;
        public double End => Start + Tween.EndTime;
    }
}
