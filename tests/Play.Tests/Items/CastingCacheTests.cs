using Vantrel.Content.Items.Meshing;
using Vantrel.Content.Items.Sculpting;
using Vantrel.Content.Items.Storing;

namespace Vantrel.Play.Tests.Items;

public sealed class CastingCacheTests : IDisposable
{
    private const int Triangles = 100;

    private readonly string _folder = Directory.CreateTempSubdirectory("vantrel-meshes-").FullName;
    private readonly Pebble _pebble = new();

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_later_run_reads_the_same_casting_without_sculpting()
    {
        Casting made = Get(), read = Get();

        Assert.Equal(1, _pebble.TimesSculpted);
        Assert.Equal(made.Mesh.Vertices, read.Mesh.Vertices);
        Assert.Equal(made.Mesh.Triangles, read.Mesh.Triangles);
        Assert.Equal(made.Mesh.RoughTriangles, read.Mesh.RoughTriangles);
        Assert.Equal(made.Mesh.Fine!.Vertices, read.Mesh.Fine!.Vertices);
        Assert.Equal(made.Mesh.Fine.Triangles, read.Mesh.Fine.Triangles);
        Assert.Equal(made.Hulls, read.Hulls);
    }

    [Fact]
    public void A_changed_source_is_cast_anew_and_replaces_its_file()
    {
        Get();
        _pebble.File = "Pear";
        Get();

        Assert.Equal(2, _pebble.TimesSculpted);
        Assert.Single(Directory.GetFiles(_folder));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(500)]
    [InlineData(int.MaxValue)]
    public void A_damaged_file_is_made_anew_and_replaced(int bytesLeft)
    {
        var sound = Get();
        var path = Assert.Single(Directory.GetFiles(_folder));
        var bytes = File.ReadAllBytes(path);
        bytes[40] ^= 1;
        File.WriteAllBytes(path, [.. bytes.Take(bytesLeft)]);

        Assert.Equal(sound.Mesh.Vertices, Get().Mesh.Vertices);
        Get();
        Assert.Equal(2, _pebble.TimesSculpted);
    }

    [Fact]
    public void A_folder_that_cannot_be_written_still_gives_the_casting()
    {
        var blocked = Path.Combine(_folder, "a file");
        File.WriteAllText(blocked, "");

        Assert.NotEmpty(new CastingCache(blocked, forCard: true).Get(_pebble, Triangles).Mesh.Triangles);
    }

    [Fact]
    public void A_casting_that_cannot_be_kept_leaves_no_file_behind()
    {
        Get();
        var path = Assert.Single(Directory.GetFiles(_folder));
        File.Delete(path);
        Directory.CreateDirectory(path);

        Get();
        Assert.Empty(Directory.GetFiles(_folder));
    }

    private Casting Get() => new CastingCache(_folder, forCard: true).Get(_pebble, Triangles);

    private sealed class Pebble : Recipe
    {
        public int TimesSculpted { get; private set; }

        public string File { get; set; } = "Apple";

        public override string SourceFile => File;

        public override Figure Sculpt()
        {
            TimesSculpted++;
            return new Figure().Add(Inks.Grey, Solids.Ball(0.3));
        }
    }
}
