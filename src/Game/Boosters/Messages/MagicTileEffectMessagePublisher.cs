/*
 * Wraps each effect request in its message record and publishes it through MessageBroker, so a
 * caller passes plain values. Receivers subscribe by message type, hence each effect has its own
 * record.
 */
namespace Vantrel.Game.Boosters.Messages;

/// <summary>How the skills ask for their effects without knowing the scene.</summary>
public sealed class MagicTileEffectMessagePublisher : SettingsAsset
{
    public required VisualEffectMessageBroker MessageBroker { get; set; }

    public void PublishLighting(long delay, Vector3 startPosition, Vector3 endPosition) =>
        Publish(new LightingEffectMessage(startPosition, endPosition, delay));

    public void PublishFreezeTime(Vector3 startPosition) => Publish(new FreezeTimeEffectMessage(startPosition));

    public void PublishWindUp() => Publish(new WindUpEffectMessage());

    public void PublishFire(Vector3 targetPosition) => Publish(new FireEffectMessage(targetPosition));

    public void PublishFireEnd() => Publish(new FireEffectEndMessage());

    public void PublishBoxAdder(Vector3 trailStartPosition) => Publish(new BoxAdderEffectMessage(trailStartPosition));

    public void PublishBoxCleaner(Vector3 broomAppearPosition) => Publish(new BoxCleanerEffectMessage(broomAppearPosition));

    /// <summary>
    /// Both values are int and the record takes them in the opposite order, so a swap would still
    /// compile: PublishVibrator(100, 300) sends Duration 300 and Delay 100.
    /// </summary>
    public void PublishVibrator(int delay, int duration) => Publish(new VibratorMessage(duration, delay));

    private void Publish<T>(T message) => MessageBroker.Publish(message);
}
