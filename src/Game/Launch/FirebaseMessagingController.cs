/*
 * Waits for the backend's start-up, then subscribes to push messages and logs those that have
 * text. If start-up does not succeed, it logs an error and subscribes to nothing.
 */
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Utilities;

namespace Vantrel.Game.Launch;

/// <summary>Logs push messages, once the backend is up. It is kept across scenes.</summary>
public sealed class FirebaseMessagingController : Component
{
    protected override void OnCreate() => Node.KeepAcrossScenes();

    protected override void OnStart() => ListenAsync().Detach();

    private async Task ListenAsync()
    {
        if (await FirebaseUtil.Init() == InitResult.Success)
            PushMessages.Current.Received.AddListener(OnMessageReceived).AddTo(this);
        else
            Log.Error("Push messages are off: the backend's dependencies are unavailable.");
    }

    private static void OnMessageReceived(PushMessage message)
    {
        // Title or body alone is enough; a message is skipped only when both are null.
        if ((message.Title ?? message.Body) is not null)
            Log.Info($"Push message from {message.Sender}: {message.Title}: {message.Body}");
    }
}
