/*
 * Checks the drawings and the dialog kit on a headless host, without starting the game. Each test
 * builds its own controls on the shared screen node and steps the host, or composes the scenery,
 * to see the result.
 */
using Vantrel.Content.Art;
using Vantrel.Content.Art.Shapes;
using Vantrel.Content.Kit;

namespace Vantrel.Play.Tests.Looks;

public sealed class KitTests : IDisposable
{
    private readonly Host _host = Host.Headless();
    private readonly Node _screen = new Node("View", new Node("Canvas").Add<Canvas>().Node).AsScreen();

    /// <summary>
    /// Field initialisers run before the constructor, so the host and the screen already exist when
    /// the art is registered.
    /// </summary>
    public KitTests() => ArtCatalog.Register();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Every_drawing_paints_something()
    {
        var image = _screen.Image(null, 540, 960, 64, 64);
        Assert.All(Drawings.All, drawing =>
        {
            image.Sprite = drawing;
            Assert.Contains(Scenery.Current.Compose().Steps[^1].Batch.Texture.Pixels, part => part > 0);
        });
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void A_button_is_hit_where_it_was_put_and_keeps_a_long_caption_on_its_plate()
    {
        var clicks = 0;
        var button = _screen.Dialog("Title", 900).Panel.Button("Revive once more", 400, 1200, Tone.Green, 500)
            .WithPrice("GoldCoins", "999999")
            .OnClick(() => clicks++);
        _host.Step(0.1);
        // The button is placed from the top but the pointer counts from the bottom: 1920 - 1200 =
        // 720 units, then scaled to pixels.
        InputQueue.Current.Tap(new Vector2(400, 1920 - 1200) * CanvasMetrics.Current.PixelsPerUnit);
        _host.Step(0.5);

        Assert.Equal(1, clicks);
        Assert.True(button.Rect.OnScreen().Contains(button.Caption.Rect.OnScreen().Min));
        Assert.True(button.Rect.OnScreen().Contains(button.Price.Rect.OnScreen().Max));
    }
}
