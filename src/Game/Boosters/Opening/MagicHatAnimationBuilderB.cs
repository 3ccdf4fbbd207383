/*
 * Builds the timed show of the wizard hat as one sequence. Build dresses the model and makes the
 * balls, DoWizardHat schedules the callbacks, and at ThrowTime the balls move into the box's
 * container, each with a falling sequence of its own. OnComplete then hands them to the game. The
 * callbacks share _balls, and IsOnStage guards against nodes destroyed during the show.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Modes;

namespace Vantrel.Game.Boosters.Opening;

/// <summary>The hat appears, is tapped by its wand, throws up its balls and vanishes. The balls land and become magic items.</summary>
public sealed class MagicHatAnimationBuilderB(MagicHatEnvironmentB environment, MagicHatB hat, MagicTilesGame game, Node topEffectCamera)
    : IAnimationBuilder
{
    public const float TapTime = 1.166f, ShakeTime = 1.9f, ThrowTime = 2.38f;

    private const float BallInterval = 0.04f, StepBackDuration = 0.17f, FallDuration = 0.22f;

    private readonly Node _model = Child(environment.HatParent, MagicHatEnvironmentB.ModelName);
    private readonly MagicHatAnimationEventsB _events = environment.AnimationEvents;
    private MagicEntity[] _balls = [];

    public Node MagicHatTransform => environment.HatParent;

    /// <summary>
    /// One destroyed ball is enough to make this false, and then OnComplete adds none of them to
    /// the game.
    /// </summary>
    private bool IsOnStage => environment.Alive() && topEffectCamera.Alive() && _balls.All(ball => ball.Node.Alive());

    public Tween Build()
    {
        topEffectCamera.SetActive(true);
        // Must come before DoWizardHat, which freezes the balls and uses their number to time
        // OnComplete.
        InitMagicEntities();
        return DoWizardHat();
    }

    private void InitMagicEntities()
    {
        Child(_model, "Hat_Model/Hat").Require<MeshRenderer>().Materials = hat.HatMaterials;
        Child(_model, $"Hat_Model/tail{hat.Level}").SetActive(true);
        Child(_model, "Wand/Wand").Require<MeshRenderer>().Materials = hat.WandMaterials;
        _balls = [.. hat.HatEntityReferences.Select(CreateMagicEntity)];
    }

    /// <summary>
    /// Throws with the missing path, so a renamed model node stops the constructor or Build instead
    /// of failing later as a null.
    /// </summary>
    private static Node Child(Node parent, string path) =>
        parent.Find(path) ?? throw new InvalidOperationException($"The hat needs \"{path}\" below \"{parent}\".");

    private MagicEntity CreateMagicEntity(MagicHatEntityReference reference)
    {
        var node = Child(_model, $"Ball/{reference.ReferenceName}");
        node.SetActive(true);

        // The balls outlive the environment that made them, so the game clears them away.
        game.AddDisposable(R3.Disposable.Create(node.Destroy));
        return new MagicEntity(reference.ItemId, node)
        {
            MagicName = reference.Name,
            ReleaseByAddress = false,
            CollectScale = reference.CollectScale,
            CollectRotation = reference.CollectRotation,
            CenterOffset = reference.CenterOffset,
        };
    }

    private Sequence DoWizardHat()
    {
        foreach (var ball in _balls)
            SetConstraints(ball, true);
        // OnComplete comes one BallInterval after the last landing. With nine balls, index 8 lands
        // at 2.38 + 0.32 + 0.17 + 0.22 = 3.09, and OnComplete is due at 3.13.
        return Tweens.Sequence()
            .WhenStarted(OnAnimationStart)
            .InsertCallback(TapTime, OnHatAppear)
            .InsertCallback(ShakeTime, OnHatStartDismiss)
            .InsertCallback(ThrowTime, DoMagicBallFall)
            .InsertCallback(ThrowTime + StepBackDuration + FallDuration + BallInterval * _balls.Length, OnComplete)
            .WhenCompleted(OnAnimationComplete);
    }

    /// <summary>Until it lands a ball is held against physics, and drawn over the dimmed box as collected items are.</summary>
    private static void SetConstraints(MagicEntity ball, bool isHeld)
    {
        ball.Node.Require<Body>().Frozen = isHeld;
        ball.SetCollectedLayer(isHeld);
    }

    private void OnAnimationStart() => Raise(_events.HatEnterEvent);

    private void OnHatAppear() => Raise(_events.HatWorkEvent);

    private void OnHatStartDismiss() => Raise(_events.HatExitEvent);

    private void Raise(GameEvent moment)
    {
        if (IsOnStage)
            moment.Invoke();
    }

    private void DoMagicBallFall()
    {
        if (!IsOnStage)
            return;
        var container = game.Stage.GetObjectContainer();
        // Computed before the balls join the container, because LandingArea measures its children
        // and would otherwise count the balls as part of the pile.
        var landings = LandingArea.GenerateRandoPosition(container);
        SetMagicObjParent(container);
        // Only after the balls have left the model, or they would be hidden with it.
        DismissHat();
        // LandingArea gives nine points, so a tenth ball would run past the end of the array.
        foreach (var (index, ball) in _balls.Index())
            DoMagicBallFallAnimation(ball.Node, index, landings[index]);
    }

    private void SetMagicObjParent(Node container) => Array.ForEach(_balls, ball => ball.Node.SetParent(container, keepWorld: true));

    private void DismissHat() => _model.SetActive(false);

    /// <summary>
    /// The scaling time doubles as the stagger: index 0 steps back at once, index 5 after 0.2. The
    /// step back goes one unit directly away from the landing point. LocalPosition is read here, so
    /// the ball must already be a child of the container, whose space the landing point uses.
    /// </summary>
    private void DoMagicBallFallAnimation(Node ball, int index, Vector3 landing) => Tweens.Sequence()
        .Link(ball)
        .Append(ball.ScaleTo(ModelOptimizationData.GetModelScale(), BallInterval * index))
        .Append(ball.LocalMoveTo(ball.LocalPosition - (landing - ball.LocalPosition).Normalized(), StepBackDuration))
        .Append(ball.LocalMoveTo(landing, FallDuration))
        .AppendCallback(() => OnItemAnimationEnd(index));

    /// <summary>
    /// Releases the ball to physics and sounds once per full set: were SetSize 3, indexes 2, 5 and
    /// 8 would play it.
    /// </summary>
    private void OnItemAnimationEnd(int index)
    {
        _balls[index].Node.Find("ball")?.SetActive(true);
        SetConstraints(_balls[index], false);
        if ((index + 1) % Level.SetSize == 0)
            PlayBallFallAudio();
    }

    // In slow frames the last balls land when the hat's environment has already gone.
    private void PlayBallFallAudio() => _events.FallEventOf(hat.Level)?.Invoke();

    private void OnComplete()
    {
        // Checked apart from IsOnStage, so the camera that Build switched on goes off even if a
        // ball or the environment has gone.
        if (topEffectCamera.Alive())
            topEffectCamera.SetActive(false);
        if (IsOnStage)
            game.AddMagicEntities(_balls);
    }

    /// <summary>
    /// Follows OnComplete, so the balls have been added to the game before CheckModelLimit receives
    /// them.
    /// </summary>
    private void OnAnimationComplete()
    {
        if (!IsOnStage)
            return;
        MagicHatTransform.SetActive(false);
        PlayBox.CheckModelLimit(_balls);
    }
}

/// <summary>The moments of the hat's show, to which its environment binds sounds.</summary>
public sealed class MagicHatAnimationEventsB
{
    public GameEvent HatEnterEvent { get; } = new();
    public GameEvent HatWorkEvent { get; } = new();
    public GameEvent HatExitEvent { get; } = new();
    public GameEvent HatGreenFallEvent { get; } = new();
    public GameEvent HatBlueFallEvent { get; } = new();
    public GameEvent HatPurpleFallEvent { get; } = new();

    /// <summary>
    /// A level outside 1 to 3 gives null, which the caller's null-conditional call turns into
    /// silence.
    /// </summary>
    public GameEvent? FallEventOf(int level) => level switch
    {
        1 => HatGreenFallEvent,
        2 => HatBlueFallEvent,
        3 => HatPurpleFallEvent,
        _ => null,
    };
}

/// <summary>Vibrates when the hat's animation calls for it.</summary>
public sealed class MagicHatAnimCallback : Component
{
    public required OneShotVibrationChannel MagicHatVibrationChannel { get; set; }

    public void StartSharking()
    {
        Log.Info("DoVibration 开始震动");
        MagicHatVibrationChannel.Raise();
    }
}
