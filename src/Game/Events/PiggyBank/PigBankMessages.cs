using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Events.PiggyBank;

/// <summary>The jar has changed while the home screen was showing it.</summary>
public sealed record PigBankUpdateMessage : UIMessage<PigBankUpdateMessage>
{
    public static PigBankUpdateMessage CreateInstance() => new();
}

/// <summary>The dialog that a celebration put on the screen has been closed.</summary>
public sealed record PigBankCloseMessage : UIMessage<PigBankCloseMessage>
{
    public static PigBankCloseMessage CreateInstance() => new();
}
