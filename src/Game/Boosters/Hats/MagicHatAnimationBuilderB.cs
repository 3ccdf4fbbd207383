/*
 * Runs the hat's show as a sequence of timed callbacks. Build dresses the model for its level and
 * wraps its ball nodes in entities. DoMagicBallFall moves the balls from the model into the game's
 * container and gives each its own tween, and OnComplete hands the entities to the game. Both
 * check IsOnStage first, because nodes can be destroyed while the show runs.
 */
using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Modes;

namespace Vantrel.Game.Boosters.Hats;

/// <summary>The hat appears, is tapped by its wand, throws up its balls and vanishes. The balls land and become magic items.</summary>
public sealed class MagicHatAnimationBuilderB(MagicHatEnvironmentB environment, MagicHatB hat, MagicTilesGame game, Node topEffectCamera) : IAnimationBuilder
{
    public const float TapTime = 1.166f, ShakeTime = 1.9f, ThrowTime = 2.38f;

    private const float BallInterval = 0.04f, StepBackDuration = 0.17f, FallDuration = 0.22f;

    private readonly Node _model = Child(environment.HatParent, MagicHatEnvironmentB.ModelName);
    private readonly MagicHatAnimationEventsB _events = environment.AnimationEvents;
    private MagicEntity[] _balls = [];

    private bool IsOnStage => environment.Alive() && topEffectCamera.Alive() && _balls.All(ball => ball.Node.Alive());

    public Tween Build()
    {
        topEffectCamera.SetActive(true);
        Dress();
        _balls = [.. hat.HatEntityReferences.Select(CreateMagicEntity)];
        // OnComplete comes one interval after the last landing. With nine balls, the last lands at
        // 2.38 + 8 × 0.04 + 0.17 + 0.22 = 3.09 seconds, and OnComplete runs at 3.13.
        return Tweens.Sequence()
            .WhenStarted(_events.HatEnterEvent.Invoke)
            .InsertCallback(TapTime, _events.HatWorkEvent.Invoke)
            .InsertCallback(ShakeTime, _events.HatExitEvent.Invoke)
            .InsertCallback(ThrowTime, DoMagicBallFall)
            .InsertCallback(ThrowTime + StepBackDuration + FallDuration + BallInterval * _balls.Length, OnComplete);
    }

    private static Node Child(Node parent, string path) => parent.Find(path) ?? throw new InvalidOperationException($"The hat needs \"{path}\" below \"{parent}\".");

    private void Dress()
    {
        Child(_model, "Hat_Model/Hat").Require<MeshRenderer>().Materials = hat.HatMaterials;
        Child(_model, $"Hat_Model/tail{hat.Level}").SetActive(true);
        Child(_model, "Wand/Wand").Require<MeshRenderer>().Materials = hat.WandMaterials;
    }

    private MagicEntity CreateMagicEntity(MagicHatEntityReference reference)
    {
        var node = Child(_model, $"Ball/{reference.ReferenceName}");
        node.SetActive(true);
        // Keeps physics off the ball until OnItemAnimationEnd releases it at its landing.
        node.Require<Body>().Frozen = true;

        // The balls outlive the environment that made them, so the game clears them away.
        game.AddDisposable(R3.Disposable.Create(node.Destroy));
        return new MagicEntity(reference.ItemId, node)
        {
            MagicName = reference.Name,
            ReleaseByAddress = false,
            CollectScale = ModelReference.DefaultCollectScale,
            CollectRotation = reference.CollectRotation,
        };
    }

    private void DoMagicBallFall()
    {
        if (!IsOnStage)
            return;
        var container = game.Stage.GetObjectContainer();
        // Indexed by ball below, so there must be at least as many landings as balls.
        var landings = LandingArea.GenerateRandoPosition(container);
        foreach (var (index, ball) in _balls.Index())
        {
            // From here on the ball's local position is in the container's space, like its
            // landing, so the fall may be built only after this.
            ball.Node.SetParent(container, keepWorld: true);
            DoMagicBallFallAnimation(ball.Node, index, landings[index]);
        }

        // The balls have left the model by now, or they would be hidden with it.
        _model.SetActive(false);
    }

    /// <summary>
    /// The scaling also staggers the balls, as it lasts 0.04 seconds longer for each. The step back
    /// goes one unit away from the landing: from (0, 5, 0) with a landing at (0, 0, 0), the ball
    /// first moves to (0, 6, 0).
    /// </summary>
    private void DoMagicBallFallAnimation(Node ball, int index, Vector3 landing) => Tweens.Sequence()
        .Link(ball)
        .Append(ball.ScaleTo(ModelOptimizationData.GetModelScale(), BallInterval * index))
        .Append(ball.LocalMoveTo(ball.LocalPosition - (landing - ball.LocalPosition).Normalized(), StepBackDuration))
        .Append(ball.LocalMoveTo(landing, FallDuration))
        .AppendCallback(() => OnItemAnimationEnd(ball, index));

    private void OnItemAnimationEnd(Node ball, int index)
    {
        ball.Find("ball")?.SetActive(true);
        ball.Require<Body>().Frozen = false;
        // Sounds once for each full set and not for each ball: with sets of three, at indices 2, 5
        // and 8.
        if ((index + 1) % Level.SetSize == 0)
            _events.FallEventOf(hat.Level)?.Invoke();
    }

    private void OnComplete()
    {
        // Comes before the stage check, so the camera is switched off even when the environment or
        // a ball is gone.
        if (topEffectCamera.Alive())
            topEffectCamera.SetActive(false);
        if (!IsOnStage)
            return;
        game.AddMagicEntities(_balls);
        environment.HatParent.SetActive(false);
        PlayBox.CheckModelLimit(_balls);
    }
}
