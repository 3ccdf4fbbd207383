using Vantrel.Game.Screens.PackItems;

namespace Vantrel.Content.Views.Figures;

/// <summary>The stage on which a pack's eight items stand, in rows of three, two and three.</summary>
public static class PackStages
{
    /// <summary>How far in front of an unmoved camera the items stand.</summary>
    public const float Distance = 10;

    /// <summary>In design units from the middle of the view, y up.</summary>
    public static IReadOnlyList<Vector2> Places { get; } =
        [new(-300, 330), new(0, 330), new(300, 330), new(-150, 30), new(150, 30), new(-300, -270), new(0, -270), new(300, -270)];

    /// <summary>Empty holders on the layer of new packs, placed for a camera like that of the interface.</summary>
    public static PackStage PackStage(this Node parent)
    {
        var stage = new Node("PackStage", parent);
        return stage.Add(new PackStage { Holders = [.. Places.Select(Holder)] });

        Node Holder(Vector2 place, int index) => new($"Holder {index + 1}", stage)
        {
            Layer = Layer.NewPack,
            LocalPosition = new Vector3(place * CanvasMetrics.WorldUnitsPerUnit, Distance),
        };
    }
}
