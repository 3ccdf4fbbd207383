using R3;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Skills;

/// <summary>A whirlwind stirs the pile.</summary>
public sealed class WindUpEffectLogic(MagicTileEffectMessagePublisher publisher, IGame game) : EffectLogic<WindUpMessage>
{
    private const float PullForce = 1600;
    private const float SwirlDuration = 0.3f;

    private static readonly Vector3 _center = new(0, 5, 3.6f);

    protected override Task Play(WindUpMessage[] messages, MergeEndMessage merge, CancellationToken token)
    {
        publisher.PublishVibrator(delay: 0, duration: 5);
        publisher.PublishWindUp();
        return PlayTornado(token);
    }

    private async Task PlayTornado(CancellationToken token)
    {
        Body[] bodies = [.. game.Entities.Keys.Where(node => node.ActiveSelf).Select(node => node.Get<Body>()).OfType<Body>()];
        await TornadoUtility.Tornado(_center, bodies, PullForce, SwirlDuration, token);
        PlayBox.CheckModelLimit(game.Entities.Values);
    }
}

/// <summary>The forces of a whirlwind: it lifts and swirls, and then draws everything to its axis while it dies down.</summary>
public static class TornadoUtility
{
    private const float PullInterval = Clock.FixedStep;
    private const float Swirl = 0.5f;

    /// <summary>Fewer than the interval suggests: at 60 frames a second, a pull comes with every second frame.</summary>
    private const double PullsPerSecond = 30;

    public static async Task Tornado(
        Vector3 center, IReadOnlyList<Body> bodies, float pullForce, float duration, CancellationToken cancellationToken)
    {
        var nextPull = Clock.Time + PullInterval;
        for (var time = 0f; time < duration; time += PullInterval)
        {
            await UntilNextPull();
            foreach (var body in bodies)
                PullObjectWithRotate(center, body, pullForce);
        }

        var release = 2 * duration;
        for (var time = 0f; time < release; time += PullInterval)
        {
            await UntilNextPull();
            foreach (var body in bodies)
                PullObject(center, body, Numbers.Lerp(pullForce, 0, time / release));
        }

        // A long frame makes up for the pulls that it missed. Otherwise a slow computer would hardly lift the pile.
        async Task UntilNextPull()
        {
            if (Clock.Time < nextPull)
                await Wait.Seconds(nextPull - Clock.Time, cancellationToken);
            nextPull += 1 / PullsPerSecond;
        }
    }

    /// <summary>The farther a body is from the axis, the harder it is swirled.</summary>
    public static void PullObjectWithRotate(Vector3 center, Body body, float pullForce)
    {
        var offset = center - body.Node.Position;
        var lift = offset.Y > 0 ? Vector3.UnitY : -Vector3.UnitY;
        body.AddForce(PullInterval * pullForce * (lift + Swirl * GetVerticalDir(offset) + TowardsAxis(offset)));
    }

    public static void PullObject(Vector3 center, Body body, float pullForce)
    {
        var offset = center - body.Node.Position;
        body.AddForce(PullInterval * pullForce * (TowardsAxis(offset) + (offset.Y > 0 ? Vector3.Zero : -Vector3.UnitY)));
    }

    public static Vector3 GetVerticalDir(Vector3 direction) => new(-direction.Z, 0, direction.X);

    private static Vector3 TowardsAxis(Vector3 offset) => (offset with { Y = 0 }).Normalized();
}
