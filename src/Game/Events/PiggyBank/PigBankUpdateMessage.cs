using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Events.PiggyBank;

/// <summary>The jar has changed while the home screen was showing it.</summary>
public sealed record PigBankUpdateMessage : UIMessage<PigBankUpdateMessage>
{
    public static PigBankUpdateMessage CreateInstance() => new();
}
