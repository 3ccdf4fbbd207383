namespace Vantrel.Game.Core.Messages;

/// <summary>The mean progress of the loading tasks, from 0 to 1. The sender reuses one message.</summary>
public sealed record LoadingProgressMessage : UIMessage<LoadingProgressMessage>
{
    public float Progress { get; set; }
}
