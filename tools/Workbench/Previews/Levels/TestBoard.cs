/*
 * Builds a walled box with a camera above it and keeps a list of the loose items inside. Drop
 * fills the list, PickVisible chooses from it by a ray from the camera, and Take removes an item
 * and animates it to the slot bar. The templates are prepared in the constructor, before anything
 * is dropped.
 */
using Vantrel.Game.Core;

namespace Vantrel.Workbench.Previews.Levels;

/// <summary>The level's box, camera and items without a game: something to draw.</summary>
internal sealed class TestBoard
{
    /// <summary>
    /// Six layers of 5 by 6 cells in Drop.
    /// </summary>
    public const int FullCount = 180;

    private const float ItemScale = 1.1f;
    private const float Spacing = 1.4f;
    private const int Columns = 5;
    private const int Rows = 6;

    private static readonly Vector3 _center = new(0, 0, 3.6f);
    private static readonly Vector2 _halfInside = new(4.1f, 4.55f);

    private readonly Node _root = new("Test Board");
    private readonly string[] _kinds;
    /// <summary>
    /// Counts the items taken so far and so chooses the next place in the bar.
    /// </summary>
    private int _taken;

    public TestBoard(string[] kinds)
    {
        _kinds = kinds;
        var eye = new Node("Camera", _root) { Position = new(0, 28, 2.8f), LocalAngles = new(90, 0, 0) };
        Camera = eye.Add(new Camera { IsMain = true, Far = 40 });
        eye.Add(new CollectedObjects { RenderingLayerMask = 2 });
        Assets.Instantiate("Models/Tray", _root);
        // The floor's centre lies 2 below and it is 4 high, so its top is at height 0.
        AddBox(new(0, -2, 0), new(18, 4, 18));
        foreach (var side in (int[])[-1, 1])
        {
            // Half of the wall's thickness of 4 is added, so that its inner face lies at
            // _halfInside: 4.1 + 2 - 2 = 4.1.
            AddBox(new(side * (_halfInside.X + 2), 18, 0), new(4, 44, 18));
            AddBox(new(0, 18, side * (_halfInside.Y + 2)), new(18, 44, 4));
        }
        Task.WaitAll(_kinds.Select(kind => Assets.Require<Template>(kind).Prepare()));
    }

    public Camera Camera { get; }
    public List<Node> Items { get; } = [];

    private void AddBox(Vector3 offset, Vector3 size) =>
        new Node("Wall", _root) { Position = _center + offset }.Add(new BoxCollider { Size = size });

    /// <summary>Lets items fall from a loose stack over the box.</summary>
    public void Drop(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var item = Assets.Instantiate(Rng.Choice(_kinds), _root);
            // Columns fill first, then rows, then layers two cells apart, centred on the box. Item
            // 37 gets column 2, row 1 and layer 1, which is the cell (0, 3, -1.5).
            var cell = new Vector3(i % Columns - (Columns - 1) / 2f, 1 + i / (Columns * Rows) * 2, i / Columns % Rows - (Rows - 1) / 2f);
            item.LocalScale = new(ItemScale);
            item.SetPose(_center + cell * Spacing + Rng.InUnitSphere() * 0.3f, Rng.Rotation());
            item.Require<Body>().AngularVelocity = Rng.InUnitSphere() * 5;
            Items.Add(item);
        }
    }

    /// <summary>The item seen at a random place of the box, as a player would pick one.</summary>
    public Node PickVisible()
    {
        while (true)
        {
            // The ray may hit another item that covers the chosen one, and that one is returned. A
            // hit on a wall, or none, tries again, so some item has to be in view.
            var above = Camera.ToScreen(Rng.Choice(Items).Position);
            if (Physics.Ray(Camera.Ray(above.X, above.Y)) is { Node: var item } && Items.Contains(item))
                return item;
        }
    }

    /// <summary>Flies an item to the slot bar's place, where it turns for a few seconds.</summary>
    public void Take(Node item)
    {
        // Taken off the list first, so that PickVisible can't return it again.
        Items.Remove(item);
        var body = item.Require<Body>();
        body.Kinematic = true;
        body.Collisions = false;
        item.Require<MeshRenderer>().RenderMask |= MaskPass.Bit(2);
        // The third item goes to x = -3.704 + 2 * 1.058 = -1.588. After a full bar the places
        // start again from the left.
        item.MoveTo(new(-3.704f + 1.058f * (_taken++ % SlotCapacity.Standard), 2.1f, -2.114f), 0.3f);
        item.ScaleTo(0.75f, 0.3f);
        item.RotateBy(new(0, 360, 0), 2.8f);
        item.Destroy(2.8f);
    }
}
