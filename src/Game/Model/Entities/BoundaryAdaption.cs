using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.Model.Entities;

/// <summary>Fits the invisible walls of the play box to the view, once, and tells the limits within which items belong.</summary>
public sealed class BoundaryAdaption : SingletonMono<BoundaryAdaption>
{
    private const float TopShift = 0.55f;
    private const float BottomShift = 0.85f;

    // How many world units a wall moves for each design unit of spare room. It moves a little less than the view grows.
    private const float TopRatio = CanvasMetrics.WorldUnitsPerUnit - 0.0005f;
    private const float BottomRatio = CanvasMetrics.WorldUnitsPerUnit - 0.00055f;
    private const float SideRatio = CanvasMetrics.WorldUnitsPerUnit - 0.002f;

    /// <summary>The pieces of the top wall. The centre of the second piece is the upper limit for items.</summary>
    public IReadOnlyList<Node> TopWall { get; set; } = [];

    /// <summary>
    /// The pieces of the left wall. For it, the right wall and the bottom wall, the limit is the first piece's inner face.
    /// </summary>
    public IReadOnlyList<Node> LeftWall { get; set; } = [];

    public IReadOnlyList<Node> RightWall { get; set; } = [];
    public IReadOnlyList<Node> BottomWall { get; set; } = [];
    public IReadOnlyList<Node> BottomUnVisibleWall { get; set; } = [];

    /// <summary>A rectangle that fills the view. Without it the walls stay where they were built.</summary>
    public Rect? SceneScale { get; set; }

    public Node? Platform { get; set; }

    public Vector3 LeftBorder { get; private set; }
    public Vector3 RightBorder { get; private set; }
    public Vector3 BottomBorder { get; private set; }
    public Vector3 TopBorder { get; private set; }
    public Vector3 PlatformBorder { get; private set; }

    protected override void OnStart()
    {
        if (SceneScale is { Size: var size })
        {
            Log.Info($"width:{size.X}height:{size.Y}");
            UpdateWallState();
            var spare = (size - CanvasMetrics.ReferenceSize) / 2;
            UpdateBoundaryPosition(spare.X, spare.Y);
        }

        InitBorderLimit();
    }

    public void UpdateWallState()
    {
        foreach (var piece in BottomUnVisibleWall)
            piece.SetActive(false);
        Shift(TopWall, TopShift * Vector3.UnitZ);
        Shift(BottomWall, BottomShift * Vector3.UnitZ);
    }

    /// <summary>Moves the walls out into the room that the view has to spare on each side.</summary>
    public void UpdateBoundaryPosition(float width, float height)
    {
        var (across, along) = (Math.Max(0, width) * Vector3.UnitX, Math.Max(0, height) * Vector3.UnitZ);
        Shift(TopWall, TopRatio * along);
        Shift(BottomWall, -BottomRatio * along);
        Shift(LeftWall, -SideRatio * across);
        Shift(RightWall, SideRatio * across);
    }

    private static void Shift(IEnumerable<Node> pieces, Vector3 offset)
    {
        foreach (var piece in pieces)
            piece.Position += offset;
    }

    public void InitBorderLimit()
    {
        LeftBorder = BoundsOf(LeftWall.ElementAtOrDefault(0))?.Max ?? LeftBorder;
        RightBorder = BoundsOf(RightWall.ElementAtOrDefault(0))?.Min ?? RightBorder;
        BottomBorder = BoundsOf(BottomWall.ElementAtOrDefault(0))?.Max ?? BottomBorder;
        TopBorder = BoundsOf(TopWall is [_, var limit] ? limit : null)?.Center ?? TopBorder;
        PlatformBorder = BoundsOf(Platform)?.Max ?? PlatformBorder;
    }

    private static Bounds? BoundsOf(Node? piece) => piece?.Get<Collider>()?.Bounds;
}
