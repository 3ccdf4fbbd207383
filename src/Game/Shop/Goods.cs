namespace Vantrel.Game.Shop;

// INTERIM: the shop replaces this with its real record. PurchaseTask reads these members.
public enum Things { Gold, SlotSpace, Magnifier, Mixer, UFO, Timer, UnlimitedPower, RemoveAds }

public sealed record Goods(Things Things, int Amount);
