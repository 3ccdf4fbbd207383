using Vantrel.Game.Model.Entities;

namespace Vantrel.Content.Stages.Level;

/// <summary>The invisible floor and walls of the play box. There is no ceiling: it would catch the tap's ray.</summary>
internal static class PlayBoxGeometry
{
    private const float Length = 18;
    private const float Thickness = 4;
    private const float WallHeight = 44;
    private const float SideFace = 4.1f;

    // BoundaryAdaption shifts these two walls when the scene starts. Only then do they line up with the tray.
    private const float BottomFace = -1.8f;
    private const float TopFace = 7.6f;

    /// <summary>
    /// The bounds of a turned item reach beyond what it rests on, so each limit lies this much further out than its wall.
    /// </summary>
    private const float Margin = 0.8f;

    private static readonly Vector3 _center = new(0, 0, 3.6f);

    /// <summary>Builds the box, and returns the node that holds the items.</summary>
    public static Node Build(Node root, Rect view)
    {
        var box = new Node("PlayBox", root);
        Floor(box, "Floor", 0);
        box.Add(new BoundaryAdaption
        {
            LeftWall = [SideWall(box, "LeftLimit", -SideFace - Margin), SideWall(box, "LeftWall", -SideFace)],
            RightWall = [SideWall(box, "RightLimit", SideFace + Margin), SideWall(box, "RightWall", SideFace)],
            BottomWall =
            [
                EndWall(box, "BottomLimit", BottomFace - Margin - Thickness / 2),
                EndWall(box, "BottomWall", BottomFace - Thickness / 2),
            ],
            TopWall = [EndWall(box, "TopWall", TopFace + Thickness / 2), EndWall(box, "TopLimit", TopFace + Margin, 2 * Margin)],
            Platform = Floor(box, "Platform", -Margin),
            SceneScale = view,
        });
        return new Node("ObjectContainer", root) { Position = _center with { Y = 1.2f } };
    }

    private static Node Floor(Node box, string name, float top) =>
        Solid(box, name, _center with { Y = top - Thickness / 2 }, new(Length, Thickness, Length));

    private static Node SideWall(Node box, string name, float face)
    {
        var middle = face + Math.Sign(face) * Thickness / 2;
        return Solid(box, name, new(middle, WallHeight / 2 - Thickness, _center.Z), new(Thickness, WallHeight, Length));
    }

    private static Node EndWall(Node box, string name, float middle, float thickness = Thickness) =>
        Solid(box, name, new(0, WallHeight / 2 - Thickness, middle), new(Length, WallHeight, thickness));

    private static Node Solid(Node box, string name, Vector3 middle, Vector3 size) =>
        new Node(name, box) { Position = middle }.Add(new BoxCollider { Size = size }).Node;
}
