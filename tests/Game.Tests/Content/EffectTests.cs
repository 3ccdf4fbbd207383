/*
 * Checks that what the effect recipes and the transition cover draw is visible when it should be
 * and gone when it should be. Each test advances a headless host by frames or seconds and then
 * looks at the vertices that the current scenery composes. Recipes come from the catalog, which
 * has to be registered before an effect can be added by its address. Sheets are also checked pixel
 * by pixel, since a shape cut from an empty area would still yield vertices.
 */
using Vantrel.Content.Effects;

namespace Vantrel.Game.Tests.Content;

public sealed class EffectTests : IDisposable
{
    private readonly Host _host = Host.Headless();

    public void Dispose() => _host.Dispose();

    /// <summary>Pools take an effect back after its duration, so whatever outlived that would be seen to vanish.</summary>
    [Fact]
    public void Every_effect_is_drawn_and_a_burst_is_over_within_its_duration()
    {
        EffectCatalog.Register();
        var canvas = new Node("Canvas").Add(new Canvas()).Node;
        Assert.All(EffectCatalog.All, recipe =>
        {
            var effect = canvas.AddEffect(recipe.Address);
            _host.Step();
            effect.Node.MoveTo(effect.Node.Position + Vector3.UnitX, 0.04f);
            _host.Step(0.18);
            Assert.True(IsAnythingDrawn(), recipe.Address);
            Assert.False(recipe.Layers.Any(layer => layer.Shapes.Any(IsBlank)), $"{recipe.Address} has a shape with nothing on it.");
            // Together with the 0.18 above this comes to the recipe's seconds plus 0.04: a recipe
            // of 1 second is looked at after 1.04 and the first frame. By then a burst must be
            // dead and a loop still alive, which the one comparison covers for both.
            _host.Step(recipe.Seconds - 0.18 + 0.04);
            Assert.True(effect.IsAlive == recipe.Loops, recipe.Address);
            effect.Node.Destroy();
        });
    }

    [Theory]
    [InlineData("Effects/MainParticle")]
    [InlineData("Effects/edge")]
    [InlineData("Effects/ComboEdge")]
    [InlineData("Effects/BarHead")]
    public void The_light_of_a_looping_effect_never_goes_out(string address)
    {
        // Only the first layer is built, so the other layers cannot hide a dip in its light.
        var recipe = EffectCatalog.All.Single(recipe => recipe.Address == address);
        (recipe with { Layers = recipe.Layers[..1] }).Build(new Node("Light", new Node("Canvas").Add(new Canvas()).Node));
        _host.Step(recipe.Seconds);

        // The lowest byte of a tint is red, which all these lights have.
        var brightness = Enumerable.Range(0, 90).Select(_ =>
        {
            _host.Step();
            return Scenery.Current.Compose().Vertices.ToArray().Sum(vertex => vertex.Tint & 0xFF);
        }).ToArray();

        // With a maximum of 900 the minimum has to stay above 300. A light that is dark throughout
        // fails as well, because 0 is not above 0.
        Assert.True(brightness.Min() > brightness.Max() / 3, $"Its brightness falls from {brightness.Max()} to {brightness.Min()}.");
    }

    [Fact]
    public void The_cover_starts_closed_and_opens_to_nothing_while_time_stands()
    {
        Clock.TimeScale = 0;
        var cover = TransitionCover.Build(new Node("Transition"));
        _host.Step();
        Assert.True(IsAnythingDrawn());
        cover.Play("Exit");
        // The clip has to run to its end although the time scale is 0, so the cover must not
        // depend on scaled time.
        _host.Step(cover.ClipLength + 0.02);
        Assert.False(IsAnythingDrawn());
    }

    private static bool IsAnythingDrawn() => Scenery.Current.Compose().Vertices.Length > 0;

    private static bool IsBlank(ParticleShape shape) => shape.Sizes.Any(part => IsBlank(shape.Sheet.Value, part));

    private static bool IsBlank(Texture sheet, Area part)
    {
        // A part is given in fractions of the sheet: on a sheet 256 pixels wide, 0.25 to 0.5
        // covers the columns 64 to 127, the end being exclusive. A non-zero byte in any channel
        // counts as something drawn.
        var (first, last) = (part.Min * sheet.Size, part.Max * sheet.Size);
        for (var row = (int)first.Y; row < Math.Min(last.Y, sheet.Height); row++)
        {
            var start = row * sheet.Width + (int)first.X;
            var end = row * sheet.Width + (int)last.X;
            if (sheet.Pixels.AsSpan()[(start * Texture.BytesPerPixel)..(end * Texture.BytesPerPixel)].ContainsAnyExcept((byte)0))
                return false;
        }
        return true;
    }
}
