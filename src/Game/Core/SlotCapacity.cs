namespace Vantrel.Game.Core;

/// <summary>How many items the slot bar holds.</summary>
public static class SlotCapacity
{
    public const int Standard = 7;
    public const int WithExtraSlot = Standard + 1;
}
