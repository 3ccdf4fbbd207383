namespace Vantrel.Game.Model.Catalogue;

/// <summary>What every catalogue entry tells: the address of a model, and how it sits in the slot bar.</summary>
public abstract class ModelReference
{
    public static Vector3 DefaultCollectScale => new(0.6f);

    [Stored("entityAsset")] public string EntityAsset { get; init; } = "";
    [Stored("centerOffset")] public Vector3 CenterOffset { get; init; }
    [Stored("collectScale")] public Vector3 CollectScale { get; init; } = DefaultCollectScale;
    [Stored("collectRotation")] public Vector3 CollectRotation { get; init; }
}

/// <summary>One kind of normal item.</summary>
public sealed class EntityReference : ModelReference
{
    [Stored("itemId")] public int ItemId { get; init; }

    /// <summary>Random picks from all categories leave out those of 0 and below.</summary>
    [Stored("categoryId")] public int CategoryId { get; init; }

    [Stored("packId")] public int PackId { get; init; }
    [Stored("themeArray")] public List<ThemeEnum> Themes { get; init; } = [];
    [Stored("mainColor")] public MainColorEnum MainColor { get; init; }
    [Stored("shape")] public ShapeEnum Shape { get; init; } = ShapeEnum.Default;

    /// <summary>Whether the kind may be drawn when a level's list of preferred kinds is too short.</summary>
    [Stored("IsInUse")] public bool IsCanUse { get; init; }
}

public enum ThemeEnum
{
    Default = -1,
    Game, Gem, Daily, Food, Tool, Student, Icon, Sports, Hat, Dessert, Fruit, Vegetable, Plant,
    Bottle, Animal, Toy, AnimalHead, Sea, FastFood, Vehicle, Military, Instrument, Medival, Family, Cube, Egg,
}

public enum MainColorEnum { Default = -1, Yellow, Blue, Red, Green, Pink, White, Brown, Black, Orange, Grey, Purple, Rainbow }

public enum ShapeEnum { Default = -1, Egg, Sphere, Cube }
