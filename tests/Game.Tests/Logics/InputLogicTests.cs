/*
 * Casts rays straight down at an outlined item that lies under a larger cover, and checks which of
 * the two InputLogic.FirstSeen picks.
 */
using Vantrel.Game.Logic.Tapping;

namespace Vantrel.Game.Tests.Logics;

public sealed class InputLogicTests : IDisposable
{
    private readonly Host _host = Host.Headless();

    public void Dispose() => _host.Dispose();

    private static Ray Down(float x, float z) => new(new Vector3(x, 20, z), -Vector3.UnitY);

    [Fact]
    public void Beside_an_outlined_item_and_its_line_a_tap_takes_what_is_seen_there_unless_the_item_is_held()
    {
        // The hull spans the whole square from -1 to 1, but the mesh fills just the half where x +
        // z is below 0. A ray can therefore hit the collider where nothing of the item is drawn.
        Vector3[] corners = [new(-1, 0, -1), new(1, 0, -1), new(-1, 0, 1), new(1, 0.2f, 1), new(0, -0.2f, 0)];
        var half = new Mesh("Half", [.. corners.Select(corner => new Vertex(corner, default, default))], [0, 2, 1]);
        var outlined = new Node("Outlined") { Layer = Layer.Outline };
        outlined.Add(new MeshRenderer { Mesh = half });
        outlined.Add(new HullCollider { Hulls = [corners] });
        var cover = new Node("Cover") { Position = new Vector3(0, 3, 0) }.Add(new BoxCollider { Size = new Vector3(4, 1, 4) }).Node;
        cover.Add<Body>();

        // The first ray meets the drawn half. The second passes about 0.04 beside its edge, still
        // within the outline. At (0.4, 0.4) the edge is about 0.57 away, so the cover wins, unless
        // the item is held and its whole hull counts.
        Assert.Same(outlined, InputLogic.FirstSeen(Down(-0.4f, -0.4f))?.Node);
        Assert.Same(outlined, InputLogic.FirstSeen(Down(0.03f, 0.03f))?.Node);
        Assert.Same(cover, InputLogic.FirstSeen(Down(0.4f, 0.4f))?.Node);
        Assert.Same(outlined, InputLogic.FirstSeen(Down(0.4f, 0.4f), held: outlined)?.Node);
    }
}
