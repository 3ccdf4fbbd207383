/*
 * Plays the slot reveal of a magic tile, and the hit particles at a given position. The caller
 * sets the result and the item positions first. DoAnimation then turns the result into reel
 * targets, collects the result images and builds one tween sequence: enter, spin, then either a
 * stay and an exit or the award flight. The result and the start and end of each flight are read
 * while the sequence is built, so setting them later affects the next reveal. When the sequence is
 * killed, OnStopped hides the machine and releases the sounds.
 */
using Vantrel.Game.Boosters.Visuals;
using Vantrel.Game.LevelScene;
using Vantrel.Game.Model.MagicTiles;

namespace Vantrel.Game.Boosters.Tiles;

/// <summary>The reveal: the reels stop on the play's tile and its symbols fly onto their items, or they stop on a near miss.</summary>
public sealed class SlotLogic(SlotSettings settings, Node slotTransform, UIPositionConversion uiPositionConversion)
{
    private const float HitParticleDuration = 2;

    /// <summary>
    /// Neither the positions nor the result is cleared after a reveal, so both hold until they are
    /// set again.
    /// </summary>
    private IEnumerable<Vector3> _nextMagicEntityPositions = [];
    /// <summary>
    /// Null until set. Null matches no entry and converts to target 0, so the reels would show
    /// three of symbol 0 and the award branch would run.
    /// </summary>
    private string? _nextResult;

    public bool Enable { get; set; } = true;

    /// <summary>
    /// Instantiated inactive on first use, then kept for later reveals.
    /// </summary>
    private MagicSlot Machine => field ??= new MagicSlot(Assets.Instantiate(settings.SlotAsset, slotTransform, active: false));
    private SlotAnimationSettings Timing => settings.SlotAnimationSettings;

    public void SetNextResult(string magicName) => _nextResult = magicName;

    /// <summary>The positions are read when the reveal is built, and only as many as there are symbols to fly.</summary>
    public void SetNextMagicEntityPositions(IEnumerable<Vector3> positions) =>
        _nextMagicEntityPositions = positions.Select(position => uiPositionConversion.WordToUI(position, Canvas.Distance));

    public int[] GetNextTargets()
    {
        var target = settings.ConvertMagicNameToSlotTarget(_nextResult);
        if (target != SlotTarget.NoAward)
            return [target, target, target];
        // The filter keeps negative markers such as NoAward off the reels. Where there are too few
        // symbols, ElementAtOrDefault fills in 0.
        var symbols = settings.AllSlotTargets.Where(symbol => symbol >= 0).Shuffled();
        return [symbols.ElementAtOrDefault(0), symbols.ElementAtOrDefault(0), symbols.ElementAtOrDefault(1)];
    }

    /// <summary>The callback comes once for each symbol that arrives, in the order of the positions.</summary>
    public Tween DoAnimation(Action onSlotElementMoveEnd)
    {
        // The targets go in before the images are collected, because SlotMachineBehaviour picks
        // each picture from its reel's target during the enumeration. The array enumerates once,
        // so the same images are hidden, enlarged and flown.
        Machine.SetNextTargets(GetNextTargets());
        Image[] symbols = [.. Machine.GetSelectedSlotElements()];
        Show(symbols, false);
        var reveal = Tweens.Sequence()
            .Link(slotTransform)
            .WhenStarted(() => Machine.SetActive(true))
            .WhenKilled(OnStopped)
            .Append(Machine.DoSlotEnter())
            .InsertCallback(0, () => AudioUtility.Play(settings.SlotEnterAudioReference))
            .AppendCallback(Machine.PlaySlotSpinAnimation)
            .AppendInterval(Timing.SlotSpinDuration);
        // The name chooses the branch while the target chooses the symbols, so the settings must
        // map NullTileName to NoAward for the two to agree.
        return _nextResult == MagicTileConfig.NullTileName
            ? reveal.AppendInterval(Timing.SlotNoAwardsStayDuration).Append(Machine.DoSlotExit())
            : AppendAward(reveal, symbols, onSlotElementMoveEnd);
    }

    private static void Show(Image[] symbols, bool areShown) => Array.ForEach(symbols, symbol => symbol.Enabled = areShown);

    private void OnStopped()
    {
        // The reveal is linked to slotTransform, so the kill may come when the machine's root is
        // already gone.
        if (Machine.Root.Alive())
            Machine.SetActive(false);
        AudioUtility.Release(
            settings.SlotEnterAudioReference, settings.SlotElementAppearsAudioReference,
            settings.SlotElementMoveAudioReference, settings.SlotElementDisappearAudioReference);
    }

    /// <summary>
    /// The images are shown before the machine leaves, so that they take over from the reels. They
    /// grow during the exit, not after it.
    /// </summary>
    private Sequence AppendAward(Sequence reveal, Image[] symbols, Action onSlotElementMoveEnd) => reveal
        .AppendCallback(() => Show(symbols, true))
        .Append(Machine.DoSlotExit())
        .Join(DoSlotElementsZoomIn(symbols))
        .AppendInterval(Timing.SlotElementStayDuration)
        .Append(DoSlotElementsMove(symbols, onSlotElementMoveEnd));

    private Sequence DoSlotElementsZoomIn(Image[] symbols)
    {
        var growth = Tweens.Sequence()
            .WhenStarted(Machine.PlaySlotElementsAppearParticle)
            .WhenCompleted(() => AudioUtility.Play(settings.SlotElementAppearsAudioReference));
        foreach (var symbol in symbols)
            growth.Insert(0, symbol.Rect.SizeTo(Timing.SlotElementsZoomInSizeDelta, Timing.SlotElementsZoomInDuration).Ease(Ease.OutBack));
        return growth;
    }

    private Sequence DoSlotElementsMove(Image[] symbols, Action onSlotElementMoveEnd)
    {
        var flights = Tweens.Sequence();
        // The curve needs at least two keys. With a move of 0.8 seconds and a second key at 0.25,
        // shrinking begins 0.2 seconds into a flight. At an interval of 0.1, the third symbol
        // starts at 0.2 and shrinks from 0.4. The callback follows the end of the shrinking, not
        // of the flight.
        var shrinkTime = Timing.SlotMoveDuration * Timing.SlotElementMoveCurve.Keys[1].Time;
        // Zip stops at the shorter side: a symbol without a position does not fly and brings no
        // callback.
        foreach (var (index, (symbol, target)) in symbols.Zip(_nextMagicEntityPositions).Index())
        {
            var start = index * Timing.SlotMoveInterval;
            var shrink = symbol.Rect.SizeTo(Timing.SlotElementsZoomOutSizeDelta, Timing.SlotElementsZoomOutDuration);
            flights
                .Insert(start, DoSlotElementMoveTo(symbol.Node, target))
                .Append(symbol.FadeTo(0, Timing.SlotElementsFadeOutDuration))
                .Insert(start + shrinkTime, shrink.WhenCompleted(onSlotElementMoveEnd));
        }

        return flights;
    }

    private Tween DoSlotElementMoveTo(Node symbol, Vector3 target)
    {
        var start = symbol.Position;
        // A point behind the start, seen from the target. From (0, 0) to (3, 4) with a distance of
        // 1, it is (-0.6, -0.8).
        var turn = start + (start - target).Normalized() * Timing.SlotReverseMoveDistance;
        Vector3[] path = [.. Bend(start, turn, target.Z), .. Bend(turn, target, target.Z)];
        return symbol.MoveAlong(path, Timing.SlotMoveDuration, PathKind.CubicBezier)
            .Ease(Timing.SlotElementMoveCurve)
            .WhenStarted(() => AudioUtility.Play(settings.SlotElementMoveAudioReference))
            .WhenCompleted(() => AudioUtility.Play(settings.SlotElementDisappearAudioReference));
    }

    /// <summary>The points of a curve that starts out vertically and arrives horizontally.</summary>
    private static Vector3[] Bend(Vector3 from, Vector3 to, float z) =>
        [new(from.X, (from.Y + to.Y) / 2, z), new((from.X + to.X) / 2, to.Y, z), new(to.X, to.Y, z)];

    public void PlaySlotElementHitParticle(Vector3 position, CancellationToken cancellationToken)
    {
        var effect = settings.SlotElementHitParticleReference;
        // The position is set before the particles play, and the caller does not wait for the
        // effect to end.
        ParticleUtility.PlayAndReleaseAsync(effect, HitParticleDuration, hit => hit.Node.Position = position, cancellationToken).Detach();
    }
}

/// <summary>Plays effects that are too rare to be pooled.</summary>
public static class ParticleUtility
{
    /// <summary>The template needs its particle system on the root. Cancelling releases the effect at once.</summary>
    public static async Task PlayAndReleaseAsync(
        string address, float duration, Action<Particles>? beforePlay = null, CancellationToken cancellationToken = default)
    {
        var instance = Assets.Instantiate(address);
        if (instance.Get<Particles>() is not { } particles)
            return;

        beforePlay?.Invoke(particles);
        particles.Play();
        // Quiet keeps a cancellation from throwing, so that the release below is still reached.
        await Wait.Seconds(duration, cancellationToken).Quiet();
        Assets.Release(instance);
    }
}
