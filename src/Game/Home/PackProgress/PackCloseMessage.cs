using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Home.PackProgress;

/// <summary>A pack's opening is over.</summary>
public sealed record PackCloseMessage : UIMessage<PackCloseMessage>
{
    public static PackCloseMessage Instance { get; } = new();
}
