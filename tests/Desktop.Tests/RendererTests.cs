/*
 * Draws small scenes on a virtual screen and compares the pictures byte by byte. Most tests take a
 * picture, change the scene or the way of drawing, and take another from the same photographer, so
 * that whatever the renderer keeps between pictures is put to the test. Where a reference is
 * needed that owes nothing to earlier pictures, a second photographer on a new screen draws it.
 * Many tests also assert that two pictures differ, since a later match would otherwise prove
 * nothing. SettledBoard supplies a pile at rest, so that only the test itself moves things.
 */
using Vantrel.Content;
using Vantrel.Desktop.Rendering;
using Vantrel.Desktop.Rendering.Gpu;
using Vantrel.Desktop.Windowing;
using Vantrel.Workbench.Previews.Levels;

namespace Vantrel.Desktop.Tests;

public sealed class RendererTests : IDisposable
{
    /// <summary>The same few, whatever other items the game has: the bounds below were measured on their pile.</summary>
    private static readonly string[] _kinds =
    [
        "Items/Apple", "Items/Banana", "Items/Pear", "Items/Orange", "Items/Grapes", "Items/Blueberry", "Items/Coconut", "Items/Watermelon",
    ];

    private readonly Host _host = Host.Headless();

    [Fact]
    public void The_kept_picture_equals_one_drawn_anew()
    {
        var board = SettledBoard();
        var movedGlass = GlassCopy(board.Items[0], new(0, 6, 3));
        var takenGlass = GlassCopy(board.Items[0], new(-2.5f, 6, -1));
        Texture before, kept;
        using (OwnScreen.Start())
        using (var photographer = new Photographer())
        {
            // Both glasses stand in the scene already, so their later move and removal must clear
            // them from a picture that was kept.
            before = photographer.Take();
            for (var i = 0; i < 8; i++)
            {
                // One item vanishes and one moves before each picture, so changes pile up on what
                // was kept from the pictures before.
                board.PickVisible().SetActive(false);
                board.PickVisible().Position += new Vector3(0.3f, i % 3, 0.2f);
                photographer.Take();
            }

            // No single step can be seen, but all of them together can.
            var creeping = board.PickVisible();
            // Eight steps of 0.008 add up to 0.064. A renderer that compared each step only with
            // the one before would leave the item where it was.
            for (var i = 0; i < 8; i++)
            {
                creeping.Position += new Vector3(0.008f, 0, 0);
                photographer.Take();
            }

            // Glass casts no shade, so no change of the shade redraws the place that it leaves and hides a ghost there.
            movedGlass.Position += new Vector3(2, 0, -3);
            takenGlass.SetActive(false);
            kept = photographer.Take();
        }

        using (OwnScreen.Start())
        using (var photographer = new Photographer())
        {
            // The first bound proves that the changes can be seen at all. The second allows a byte
            // to be off by 16 at most between the kept picture and the one that the new
            // photographer draws from the same scene.
            Assert.InRange(LargestDifference(before, kept), 100, 255);
            Assert.InRange(LargestDifference(photographer.Take(), kept), 0, 16);
        }
    }

    [Fact]
    public void After_a_commotion_the_rough_picture_gives_way_to_the_fine_one_though_an_item_moves_on()
    {
        var board = SettledBoard();
        Texture rough, caughtUp;
        using (OwnScreen.Start())
        using (var photographer = new Photographer(mayHurry: true))
        {
            // These pictures of an unmoved scene come first, so that the shift of all items at
            // once stands out as the commotion.
            for (var i = 0; i < 11; i++)
                photographer.Take();
            foreach (var item in board.Items)
                item.Position += new Vector3(0.2f, 0, 0);
            caughtUp = rough = photographer.Take();
            // The item goes 0.3 to and fro, and after ten steps it is back where it was when the
            // rough picture was taken. So one fine picture can serve as the measure for both.
            for (var i = 0; i < 10; i++)
            {
                board.Items[0].Position += new Vector3(i % 2 == 0 ? 0.3f : -0.3f, 0, 0);
                caughtUp = photographer.Take();
            }
        }

        using (OwnScreen.Start())
        using (var photographer = new Photographer())
        {
            var fine = photographer.Take();
            // At least 0.2 shows that the hurried picture really was rougher, and at most 4.2 that
            // it still resembled the scene.
            Assert.InRange(MeanDifference(fine, rough), 0.2, 4.2);
            Assert.InRange(LargestDifference(fine, caughtUp), 0, 16);
        }
    }

    [Fact]
    public void A_shaken_picture_lies_where_the_camera_sees_it()
    {
        var board = SettledBoard();
        using var screen = OwnScreen.Start();
        using var photographer = new Photographer();
        var still = photographer.Take();

        // Dividing by PixelsPerUnit turns the shift into 6 and 4 pixels, whatever the size of the
        // screen.
        board.Camera.Node.Position += new Vector3(6, 0, -4) / board.Camera.Lens.PixelsPerUnit;
        var moved = photographer.Take();
        // ToArray makes all ten pictures be taken in turn, and the last, drawn after the camera
        // has come to rest, is the measure for the first one after the shake.
        var redrawn = Enumerable.Range(0, 10).Select(_ => photographer.Take()).ToArray()[^1];

        Assert.InRange(MeanDifference(still, moved), 2, 255);
        Assert.InRange(MeanDifference(redrawn, moved), 0, 0.5);
    }

    [Fact]
    public void A_render_texture_keeps_what_its_camera_has_drawn_last_while_another_camera_draws()
    {
        ShowUnlit(Triangle(3));
        // Each camera has a target of its own and sees the triangle from another place, so a
        // picture drawn into the wrong target would show. Only the first target is on the canvas.
        Camera[] cameras = [.. ((float[])[0, 2]).Select(x => new Node("Camera") { Position = new(x, 0, -5) }.Add(new Camera { Target = new(200, 200) }))];
        new Node("Canvas").Add<Canvas>().Node.Add(new RawImage { Texture = cameras[0].Target });
        using var screen = OwnScreen.Start();
        using var photographer = new Photographer();
        var drawn = photographer.Take();

        cameras[0].Node.SetActive(false);
        Assert.Equal(0, LargestDifference(drawn, photographer.Take()));
        cameras[0].Node.SetActive(true);
        // Once it is active again, the first camera must draw anew. This also proves that the
        // canvas shows its target, without which the equality above would mean little.
        cameras[0].Node.Position += Vector3.UnitX;
        Assert.NotEqual(0, LargestDifference(drawn, photographer.Take()));
    }

    /// <summary>
    /// The corners lie in the plane z = 0 with normals towards negative z, where the cameras stand.
    /// A reach of 1.2 gives a triangle a fifth larger than a reach of 1.
    /// </summary>
    private static Mesh Triangle(float reach, Mesh? fine = null)
    {
        Vector3[] corners = [new(-reach, -reach, 0), new(0, reach, 0), new(reach, -reach, 0)];
        return new("Triangle", [.. corners.Select(at => new Vertex(at, -Vector3.UnitZ, Vector4.One))], [0, 1, 2]) { Fine = fine };
    }

    private static MeshRenderer ShowUnlit(Mesh mesh) =>
        new Node(mesh.Name).Add(new MeshRenderer { Mesh = mesh, Material = new() { Shading = Shading.Unlit } });

    [Fact]
    public void Only_a_graphics_card_draws_the_fine_mesh_and_all_that_reaches_beyond_the_other()
    {
        new Node("Camera") { Position = new(0, 0, -5) }.Add(new Camera { IsMain = true });
        // The fine mesh is larger than the plain one on purpose: the two can be told apart, and a
        // fine mesh cut off at the plain one's bounds would not match the whole picture.
        var fine = Triangle(1.2f);
        var renderer = ShowUnlit(Triangle(1, fine));
        using var screen = OwnScreen.Start();
        using var photographer = new Photographer();
        var plain = photographer.Take();
        renderer.Mesh = fine;
        var whole = photographer.Take();

        renderer.Mesh = Triangle(1, fine);
        Assert.Equal(0, LargestDifference(plain, photographer.Take()));
        // From here the renderer is to act as on a graphics card, so the same pair of meshes must
        // now give the picture of the fine one alone.
        Gl.IsSoftware = false;
        renderer.Mesh = Triangle(1, fine);
        Assert.Equal(0, LargestDifference(whole, photographer.Take()));
    }

    [Fact]
    public void An_item_that_stands_out_has_a_white_line_round_it()
    {
        ContentCatalog.Register();
        var board = new TestBoard(_kinds[..1]);
        board.Drop(1);
        _host.Step(1);
        using var screen = OwnScreen.Start();
        using var photographer = new Photographer();
        var plain = WhitePixels(photographer.Take());

        board.Items[0].Layer = Layer.Outline;

        // White that the item shows anyway is subtracted. The lower bound asks for a line, and the
        // upper one rules out an item filled with white.
        Assert.InRange(WhitePixels(photographer.Take()) - plain, 300, 3000);
    }

    /// <summary>
    /// The smallest byte of a pixel decides, so all its channels must be above 250.
    /// </summary>
    private static int WhitePixels(Texture picture) => picture.Pixels.Chunk(Texture.BytesPerPixel).Count(pixel => pixel.Min() > 250);

    [Fact]
    public void A_picture_that_was_long_out_of_sight_comes_back_as_it_was()
    {
        // One row is opaque white and the other a half-transparent grey, so a copy that came back
        // with its rows or its alpha wrong would show.
        var texture = new Texture(2, 2, [.. Enumerable.Repeat<byte>(255, 8), .. Enumerable.Repeat<byte>(120, 8)]);
        var image = new Node("Canvas").Add<Canvas>().Node.Add(new RawImage { Texture = texture });
        Screen.Resize(90, 160);
        using var screen = OwnScreen.Start();
        using var photographer = new Photographer();
        var before = photographer.Take();

        // What is not drawn for five seconds loses its copy on the graphics device.
        image.Enabled = false;
        for (var frame = 0; frame < 400; frame++)
            photographer.Take();
        // The image must be gone from the picture, or its return below would prove nothing.
        Assert.NotEqual(0, LargestDifference(before, photographer.Take()));

        image.Enabled = true;
        Assert.Equal(0, LargestDifference(before, photographer.Take()));
    }

    [Fact]
    public void With_a_graphics_card_even_the_smallest_move_is_shown_at_once()
    {
        var board = SettledBoard();
        using var screen = OwnScreen.Start();
        using var photographer = new Photographer();
        Gl.IsSoftware = false;
        var before = photographer.Take();

        // This is half the step that goes unseen in the test of the kept picture, but with
        // IsSoftware off it has to show.
        board.PickVisible().Position += new Vector3(0.004f, 0, 0);

        Assert.NotEqual(0, LargestDifference(before, photographer.Take()));
    }

    [Fact]
    public void A_picture_that_a_graphics_card_lost_in_its_sleep_comes_back_within_about_a_second()
    {
        SettledBoard();
        using var screen = OwnScreen.Start();
        using var window = GameWindow.Hidden();
        Gl.IsSoftware = false;
        using var renderer = new Renderer();
        using var target = new RenderTarget(Screen.Size);
        var before = Take();

        // Framebuffer names are taken to run on from 1 without a gap, and the loop ends at the
        // first that is not in use. Blackening each one stands for the loss of its content.
        for (var picture = 1u; Gl.Api.IsFramebuffer(picture); picture++)
        {
            Gl.DrawInto(picture, Vector2.Zero, Screen.Size);
            Gl.ClearAll(Color.Black);
        }

        Assert.NotEqual(0, LargestDifference(before, Take()));
        // Seventy pictures are a little over a second at 60 a second. The last must equal the
        // first exactly, though nothing in the scene has changed to prompt a redraw.
        Assert.Equal(0, LargestDifference(before, Enumerable.Range(0, 70).Select(_ => Take()).ToArray()[^1]));

        Texture Take()
        {
            renderer.Draw(Scenery.Current.Compose(), target.AsOutput with { KeepsPixels = false });
            return target.Read();
        }
    }

    /// <summary>
    /// Bytes are subtracted as ints, so a difference cannot wrap round. Zip ends with the shorter
    /// picture, so both need the same size.
    /// </summary>
    private static double MeanDifference(Texture one, Texture other) => one.Pixels.Zip(other.Pixels, (a, b) => Math.Abs(a - b)).Average();

    [Fact]
    public void A_ray_meets_the_item_that_is_seen_there_at_every_size()
    {
        var board = SettledBoard();
        // Numbers start at 1, which leaves 0 for places where no item is.
        foreach (var (index, item) in board.Items.Index())
            PaintWithNumber(item.Require<MeshRenderer>(), index + 1);
        using var screen = OwnScreen.Start();
        using var photographer = new Photographer();
        foreach (var width in (int[])[270, 540, 1080])
        {
            Screen.Resize(width, width * 16 / 9);
            var seen = NumbersSeen(photographer.Take()).ToArray();
            // A ray misses if it meets nothing or another node than the item whose number was read
            // at that spot.
            var missed = seen.Count(spot => Physics.Ray(board.Camera.Ray(spot.Point))?.Node != board.Items[spot.Number - 1]);

            // More than 1000 spots must be readable, or few misses would mean nothing. Of 5000
            // spots, 24 may miss and 25 may not.
            Assert.True(seen.Length > 1000 && missed < seen.Length / 200, $"{missed} of {seen.Length} rays missed at a width of {width}.");
        }
    }

    private TestBoard SettledBoard()
    {
        ContentCatalog.Register();
        var board = new TestBoard(_kinds);
        board.Drop(60);
        // Asking for more than a second on the clock keeps a rest reported at the very start from
        // ending the wait.
        _host.StepUntil(() => Clock.Time > 1 && Physics.IsAtRest);
        return board;
    }

    /// <summary>
    /// Shares the item's mesh but has a material of its own at half alpha, so the item itself stays
    /// opaque.
    /// </summary>
    private static Node GlassCopy(Node item, Vector3 position)
    {
        var glass = new Node("Glass") { Position = position };
        glass.Add(new MeshRenderer { Mesh = item.Require<MeshRenderer>().Mesh, Material = new() { Color = Color.White.WithAlpha(0.5f) } });
        return glass;
    }

    private static int LargestDifference(Texture one, Texture other) => one.Pixels.Zip(other.Pixels, (a, b) => Math.Abs(a - b)).Max();

    /// <summary>Red holds the item's number and green a checksum of it, so that mixed pixels at an edge can be left out.</summary>
    private static void PaintWithNumber(MeshRenderer renderer, int number)
    {
        // Divided by 255, the number comes back as the very same byte in the picture, so it must
        // not exceed 255. Unlit shading below keeps light from changing it.
        var color = new Vector4(number, Check(number), 0, 255) / 255;
        Vertex[] painted = [.. renderer.Mesh!.Vertices.Select(vertex => vertex with { Color = color })];
        renderer.Mesh = new("Numbered", painted, renderer.Mesh.Triangles);
        renderer.Material = new() { Shading = Shading.Unlit };
    }

    /// <summary>
    /// For 3 and 5 the checksums are 27 and 125. An even mix of both colours reads as number 4 with
    /// 76, but 4 needs 64, so the pixel is left out.
    /// </summary>
    private static int Check(int number) => number * number * number % 251;

    private static IEnumerable<(Vector2 Point, int Number)> NumbersSeen(Texture picture)
    {
        // Takes some ten thousand pixels at any size: at 270 by 480 the step is 129600 / 9973 =
        // 12. The picture needs at least 9973 pixels, since a step of 0 would never end.
        for (var pixel = 0; pixel < picture.Width * picture.Height; pixel += picture.Width * picture.Height / 9973)
        {
            // The point is the pixel's centre. Rows count from the top but screen points from the
            // bottom, so in a picture 480 high the first pixel gives (0.5, 479.5).
            if (picture.Pixels.AsSpan(pixel * Texture.BytesPerPixel, 3) is [> 0 and var number, var check, 0] && check == Check(number))
                yield return (new(pixel % picture.Width + 0.5f, picture.Height - pixel / picture.Width - 0.5f), number);
        }
    }

    public void Dispose() => _host.Dispose();
}
