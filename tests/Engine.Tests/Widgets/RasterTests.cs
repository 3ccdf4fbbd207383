/*
 * Checks when sprites and texts are painted into textures and when an earlier painting is used
 * again. Draw composes frames and returns the texture of the last step, whose width tells the size
 * it was painted at, and _paintings counts the calls of the sprite's painter. A box of 200 units
 * is 100 pixels wide on the view of 540, hence the expected 100, and 200 or 50 after a resize.
 */
using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Engine.Tests.Widgets;

public sealed class RasterTests : CanvasFixture
{
    private readonly Sprite _sprite;
    private int _paintings;

    /// <summary>
    /// Counts atomically, so the number also holds when painting runs on other threads.
    /// </summary>
    public RasterTests() => _sprite = new PaintedSprite(new Vector2(100), _ => Interlocked.Increment(ref _paintings));

    private static Texture Draw(int frames = 1)
    {
        for (var frame = 1; frame < frames; frame++)
            Scenery.Current.Compose();
        return Scenery.Current.Compose().Steps[^1].Batch.Texture;
    }

    [Fact]
    public void A_sprite_is_painted_once_for_all_who_show_it_and_not_again_during_a_bounce()
    {
        var panel = Box(Root);
        Box(panel).Add(new Image { Sprite = _sprite });
        Box(panel).Add(new Image { Sprite = _sprite });
        // The first frame shows the panel at half size, yet the only painting must be 100 pixels
        // wide, so the scale of a bounce may not decide the size.
        for (var scale = 0.5f; scale < 1.2f; scale += 0.03f)
        {
            panel.LocalScale = new Vector3(scale, scale, 0);
            Draw();
        }
        panel.LocalScale = Vector3.One;
        Assert.Equal(100, Draw(frames: 20).Width);
        Assert.Equal(1, _paintings);
    }

    [Fact]
    public void A_sprite_is_painted_for_its_new_pixel_size_once_a_resize_has_come_to_rest()
    {
        Box(Root).Add(new Image { Sprite = _sprite });
        Draw(frames: 20);
        Screen.Resize(1080, 1920);
        Assert.Equal(100, Draw().Width);
        Assert.Equal(200, Draw(frames: 20).Width);
    }

    [Fact]
    public void A_sprite_that_never_rests_is_painted_once_for_each_size_at_which_the_view_rests()
    {
        var box = Box(Root);
        box.Add(new Image { Sprite = _sprite });
        List<int> widths = [];
        foreach (var (width, height) in ((int, int)[])[(540, 960), (1080, 1920), (270, 480)])
        {
            Screen.Resize(width, height);
            for (var frame = 0; frame < 60; frame++)
            {
                // The scale swings between 1 and 1.06 from frame to frame, so only the view comes
                // to rest, and its size alone decides the width.
                box.LocalScale = new Vector3(1.03f + 0.03f * MathF.Sin(frame));
                Draw();
            }
            widths.Add(Draw().Width);
        }

        Assert.Equal([100, 200, 50], widths);
        Assert.Equal(3, _paintings);
    }

    [Fact]
    public void A_frame_is_painted_without_the_thread_pool_while_that_is_busy()
    {
        var end = new ManualResetEventSlim();
        // More blocked tasks than the pool has threads keep it busy. The item queued after them
        // gets its turn only if the pool finds time while the frame is drawn, a sign that drawing
        // waited for it.
        for (var task = Math.Max(Environment.ProcessorCount, ThreadPool.ThreadCount) + 64; task > 0; task--)
            ThreadPool.QueueUserWorkItem(_ => end.Wait());
        var hasPoolTime = false;
        ThreadPool.QueueUserWorkItem(_ => hasPoolTime = true);
        Box(Root).Add(new Image { Sprite = _sprite });
        Box(Root).Add(new Text { Value = "Level 12" });

        // The game's main thread is none of the pool's, which may take back what they have given to the pool.
        var main = new Thread(() => Draw());
        main.Start();
        main.Join();
        // Read before the tasks are released, since after that the flag can be set at any moment.
        var hasWaited = hasPoolTime;
        end.Set();
        Assert.False(hasWaited);
    }

    [Fact]
    public void A_text_keeps_its_outline_colour_stays_inside_its_texture_and_fades_with_its_group()
    {
        var blueOutline = TextStyle.Outlined with { OutlineColor = new Color(0, 0, 1) };
        Box(Root).Add(new Text { Value = "Ågjy", FontSize = 100, Color = new Color(1, 0, 0), Style = blueOutline });
        var texture = Draw();
        var pixels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(texture.Pixels).ToArray();

        Assert.Contains(0xFF0000FF, pixels);
        Assert.Contains(0xFFFF0000, pixels);
        // The top byte of a pixel is its alpha: the first and last rows must be nearly
        // transparent, or the glyphs would be cut off there.
        Assert.All(pixels[..texture.Width].Concat(pixels[^texture.Width..]), pixel => Assert.True(pixel >> 24 < 8));

        Root.Add(new Group { Alpha = 0.5f });
        // Half alpha scales all four channels, not just the last: 0.5 * 255 rounds to 128, which
        // is 0x80.
        Assert.Equal(0x80808080, Scenery.Current.Compose().Vertices[^1].Tint);
    }

    [Fact]
    public void A_screen_at_rest_allocates_nothing()
    {
        var row = Box(Root).Add<Clip>().Node.Add(new StackLayout { Horizontal = true }).Node;
        Box(row).Add(new Image { Sprite = _sprite, Filter = SpriteFilter.Shadowed, FillMethod = FillMethod.Radial, FillAmount = 0.7f });
        Box(row).Add(new Text { Value = "Level 12", ShrinksToFit = true }).Node.Add<Button>();
        long Frames()
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var frame = 0; frame < 20; frame++)
            {
                Hand.Move(At(frame, 0));
                Host.Step();
                Draw();
            }
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }

        // The first run lets painting and other one-time work happen; only the second is measured.
        Frames();
        Assert.Equal(0, Frames());
    }
}
