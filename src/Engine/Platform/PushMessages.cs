namespace Vantrel.Engine.Platform;

/// <summary>A message from a server; one that is not meant to be shown has no title and no body.</summary>
public sealed record PushMessage(string Sender, string? Title = null, string? Body = null);

/// <summary>Where push messages would arrive. On a computer none ever does.</summary>
public sealed class PushMessages
{
    public static PushMessages Current => Devices.Get(static () => new PushMessages());

    public GameEvent<PushMessage> Received { get; } = new();
}
