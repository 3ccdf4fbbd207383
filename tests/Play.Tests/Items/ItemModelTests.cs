using Vantrel.Content;
using Vantrel.Content.Items;
using Vantrel.Content.Items.Fruit;
using Vantrel.Content.Items.Sculpting;
using Vantrel.Content.Items.Storing;
using Vantrel.Game.Model.Catalogue;

namespace Vantrel.Play.Tests.Items;

public sealed class ItemModelTests : IDisposable
{
    private readonly Host _host = Host.Headless();

    public ItemModelTests()
    {
        ContentCatalog.Register();
        _host.Start();
    }

    private static EntityData Catalogue => Assets.Require<EntityData>("Data/EntityData");

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Every_recipe_has_one_row_in_the_catalogue() => Assert.Equal(
        ItemKinds.Ordinary.Select(kind => "Items/" + kind.Name).Order(),
        Catalogue.EntityReferences.Select(kind => $"{kind.EntityAsset}").Order());

    [Fact]
    public void Every_kind_of_the_catalogue_is_a_sound_toy_within_its_budget() => Assert.All(Catalogue.EntityReferences, kind =>
    {
        var item = Assets.Instantiate(kind.EntityAsset);
        var mesh = item.Require<MeshRenderer>().Mesh!;
        var size = mesh.Bounds.Extents * 2;
        Assert.InRange(mesh.Triangles.Length / 3, 20, Recipe.PileTriangles);
        Assert.All([size.X, size.Y, size.Z], side => Assert.InRange(side, 0.3f, 1.56f));
        Assert.All([mesh, mesh.Fine!], drawn =>
        {
            Assert.All(drawn.Vertices, vertex => Assert.Equal(1, vertex.Normal.Length(), 0.01));
            Assert.True(ShareFacingInward(drawn) < 0.02f, $"{item.Name} shows the inside of its faces.");
        });
        var misfit = Vector3.Distance(item.Require<HullCollider>().Bounds.Extents, mesh.Bounds.Extents);
        Assert.True(misfit < 0.08f, $"The collider of {item.Name} does not fit.");
    });

    private static float ShareFacingInward(Mesh mesh) => (float)mesh.Triangles.Chunk(3).Average(face =>
    {
        Vertex a = mesh.Vertices[face[0]], b = mesh.Vertices[face[1]], c = mesh.Vertices[face[2]];
        return Vector3.Dot(Vector3.Cross(b.Position - a.Position, c.Position - a.Position), a.Normal + b.Normal + c.Normal) < 0 ? 1 : 0;
    });

    [Fact]
    public void Whatever_has_eyes_keeps_them_in_the_rough_mesh_of_a_moving_pile() => Assert.All(Catalogue.EntityReferences, kind =>
    {
        var mesh = Assets.Instantiate(kind.EntityAsset).Require<MeshRenderer>().Mesh!;
        Assert.True(HasPupils(mesh, mesh.RoughTriangles) || !HasPupils(mesh, mesh.Triangles), $"{mesh.Name} has lost its eyes.");
    });

    private static bool HasPupils(Mesh mesh, ushort[] triangles) =>
        triangles.Any(corner => mesh.Vertices[corner].Color == Inks.Pupil.At(default));

    [Fact]
    public void A_part_without_a_surface_is_named()
    {
        var error = Assert.Throws<InvalidOperationException>(static () => Castings.Get(new PeeledApple(), Recipe.PileTriangles));
        Assert.Contains($"Part 2 of \"{nameof(PeeledApple)}\"", error.Message);
    }

    private sealed class PeeledApple : Recipe
    {
        public override string SourceFile => nameof(Apple);

        public override Figure Sculpt() =>
            new Figure().Add(Inks.Red, Solids.Ball(0.5)).Add(Inks.Green, Solids.Ball(0.2).Move(0, 3));
    }

    [Theory]
    [InlineData("MagicItems/fire_9", "MainParticle/edge")]
    [InlineData("Models/WizardHat", "Hat_Model/Hat", "Hat_Model/tail1", "Hat_Model/tail3", "Wand/Wand")]
    [InlineData("Models/Saucer", "Hull/Disc/Lamp1", "Hull/Disc/Lamp5", "Cone")]
    [InlineData("Models/BoosterStopwatch", "Button", "Hand")]
    public void Models_have_the_parts_that_the_game_looks_up_by_name(string address, params string[] paths)
    {
        var model = Assets.Instantiate(address);
        Assert.All(paths, path => Assert.NotNull(model.Find(path)));
    }

    [Fact]
    public void Dropped_items_come_to_rest_mostly_face_up_and_upright()
    {
        new Node("Floor") { Position = new(0, -2, 0) }.Add(new BoxCollider { Size = new(40, 4, 40) });
        var items = ItemKinds.Ordinary.Select((kind, i) =>
        {
            var item = Assets.Instantiate("Items/" + kind.Name);
            item.SetPose(new(i % 7 * 1.6f, 3 + i / 49 * 3, i / 7 % 7 * 1.6f), Rng.Rotation());
            return item;
        }).ToArray();

        _host.Step(6);

        Assert.True(Physics.IsAtRest);
        Assert.InRange(items.Count(item => Vector3.Transform(-Vector3.UnitZ, item.Rotation).Y > 0), items.Length * 0.85, items.Length);
        Assert.InRange(items.Count(item => Vector3.Transform(Vector3.UnitY, item.Rotation).Z > -0.3f), items.Length * 0.85, items.Length);
    }
}
