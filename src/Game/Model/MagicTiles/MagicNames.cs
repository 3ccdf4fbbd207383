namespace Vantrel.Game.Model.MagicTiles;

/// <summary>The names of the magic tiles, as the tables and the models' addresses have them.</summary>
public static class MagicNames
{
    public const string Lightning = "lightning_3";
    public const string Fire = "fire_9";
    public const string FrozenTime = "frozen_time";
    public const string BoxAdder = "box_adder";
    public const string BoxCleaner = "box_cleaner";
    public const string Wind = "wind_up";
}
