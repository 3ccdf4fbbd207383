namespace Vantrel.Game.Boosters.Skills;

/// <summary>How the skills ask for their effects without knowing the scene.</summary>
public sealed class MagicTileEffectMessagePublisher : SettingsAsset
{
    public required VisualEffectMessageBroker MessageBroker { get; set; }

    public void PublishLighting(long delay, Vector3 startPosition, Vector3 endPosition) =>
        Publish(new LightingEffectMessage(startPosition, endPosition, delay));

    public void PublishFreezeTime(Vector3 startPosition) => Publish(new FreezeTimeEffectMessage(startPosition));

    public void PublishWindUp() => Publish(new WindUpEffectMessage());

    public void PublishFire(Vector3 targetPosition, bool isFirst) => Publish(new FireEffectMessage(targetPosition, isFirst));

    public void PublishFireEnd() => Publish(new FireEffectEndMessage());

    public void PublishBoxAdder(Vector3 trailStartPosition) => Publish(new BoxAdderEffectMessage(trailStartPosition));

    public void PublishBoxCleaner(Vector3 broomAppearPosition) => Publish(new BoxCleanerEffectMessage(broomAppearPosition));

    public void PublishVibrator(int delay, int duration) => Publish(new VibratorMessage(duration, delay));

    private void Publish<T>(T message) => MessageBroker.Publish(message);
}

/// <summary>Carries the requests for visual effects, apart from the game's own messages.</summary>
public sealed class VisualEffectMessageBroker : SettingsAsset
{
    public Broker Broker { get; } = Broker.Effects;

    public void Publish<T>(T message) => Broker.Publish(message);

    public R3.Observable<T> Receive<T>() => Broker.Receive<T>();
}

/// <summary>One bolt between two points of the world, after a delay in milliseconds.</summary>
public sealed record LightingEffectMessage(Vector3 StartPosition, Vector3 EndPosition, long Delay);

/// <summary>One fireball falls on a point of the world. With the first of a fire begins the sound of burning.</summary>
public sealed record FireEffectMessage(Vector3 TargetPosition, bool IsFirst);

/// <summary>The last fireball has burned out, and no other fire is burning.</summary>
public sealed record FireEffectEndMessage;

/// <summary>The frost starts at a point of the interface.</summary>
public sealed record FreezeTimeEffectMessage(Vector3 StartPosition);

/// <summary>The comet to the extra place starts at a point of the interface.</summary>
public sealed record BoxAdderEffectMessage(Vector3 TrailStartPosition);

/// <summary>The broom appears level with a point of the world.</summary>
public sealed record BoxCleanerEffectMessage(Vector3 BroomAppearPosition);

public sealed record WindUpEffectMessage;

/// <summary>Both times are milliseconds.</summary>
public sealed record VibratorMessage(int Duration, int Delay);
