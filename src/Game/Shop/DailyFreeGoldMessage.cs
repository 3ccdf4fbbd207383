using Vantrel.Game.Core.Messages;

namespace Vantrel.Game.Shop;

/// <summary>Today's free gold was taken.</summary>
public sealed record DailyFreeGoldMessage : UIMessage<DailyFreeGoldMessage>
{
    public static DailyFreeGoldMessage CreateInstance() => new();
}
