namespace Vantrel.Content.Kit;

/// <summary>
/// Pictures, and the grounds that things stand on.
/// Most builders return an image, on whose <c>Node</c> more can be built.
/// </summary>
public static class Surfaces
{
    /// <summary>The sprite at an address. A bare name is an icon: "Star" stands for "Icons/Star".</summary>
    public static Sprite SpriteAt(string address) => Assets.Require<Sprite>(address.Contains('/') ? address : $"Icons/{address}");

    extension(Node parent)
    {
        public Image Image(Sprite? sprite, float x, float y, float width, float height) => parent.Image<Image>(sprite, x, y, width, height);

        public T Image<T>(Sprite? sprite, float x, float y, float width, float height) where T : Image, new() =>
            parent.Part("Image", x, y, width, height).Add(new T { Sprite = sprite });

        /// <summary>
        /// An icon with the soft shadow that all icons share.
        /// The shadow stays if the image is given another sprite later.
        /// </summary>
        public Image Icon(string name, float x, float y, float size, bool shadow = true) => parent.Icon<Image>(name, x, y, size, shadow);

        public T Icon<T>(string name, float x, float y, float size, bool shadow = true) where T : Image, new() =>
            parent.Part("Icon", x, y, size, size)
                .Add(new T { Sprite = SpriteAt(name), KeepsAspect = true, Filter = shadow ? SpriteFilter.Shadowed : SpriteFilter.None });

        /// <summary>A picture such as "Logo" or "Chest/Lid", at its own size or at a given width.</summary>
        public Image Picture(string name, float x, float y, float? width = null)
        {
            var sprite = SpriteAt(Assets.Exists($"Pictures/{name}") ? $"Pictures/{name}" : name);
            var size = sprite.Size * (width / sprite.Size.X ?? 1);
            return parent.Image(sprite, x, y, size.X, size.Y).Named(Assets.NameOf(name));
        }

        /// <summary>Fills the parent with a sprite, such as one of the <see cref="Backgrounds"/>.</summary>
        public Image Backdrop(Sprite sprite) => parent.Overlay("Backdrop").Add(new Image { Sprite = sprite });

        /// <summary>Darkens the whole screen and keeps taps from all that lies below.</summary>
        public Image DarkLayer()
        {
            var layer = parent.Overlay("Dark");
            layer.Add<Blocker>();
            return layer.Add(new Image { Color = Palette.BehindDialog });
        }

        /// <summary>
        /// Hides the screen below altogether.
        /// A show without a dialog's frame needs that, or its texts would overlap those below.
        /// </summary>
        public Node Night() => parent.Backdrop(Backgrounds.Night).Named("Night").Node.Add<Blocker>().Node;

        /// <summary>The glossy solid of a button, as ground that cannot be pressed.</summary>
        public Image Plate(float x, float y, float width, float height, Tone tone, float? radius = null, bool gleam = true) =>
            parent.Image(new PlateShape(tone, radius, Gleams: gleam), x, y, width, height).Named("Plate");

        /// <summary>The frame of an offer. Give a <paramref name="head"/> of 100 for one with a title, and 24 for one without.</summary>
        public Image Panel(float x, float y, float width, float height, Tone tone, float head = 100) =>
            parent.Image(new PanelShape(tone, head, 56, Gleams: false), x, y, width, height).Named("Panel");

        /// <summary>An outlined card for a coloured background.</summary>
        public Image Card(float x, float y, float width, float height, Tone? tone = null) =>
            parent.Image(new CardShape(tone ?? Tone.Ice, 46, 13, Painting.Outline), x, y, width, height).Named("Card");

        /// <summary>A row on a dialog's sheet.</summary>
        public Image Strip(float x, float y, float width, float height = 120, Tone? tone = null) =>
            parent.Image(new CardShape(tone ?? Tone.Cream, 36, 8), x, y, width, height).Named("Strip");

        /// <summary>A recess: in a sheet by default, or <see cref="InsetShape.Place"/> for an item.</summary>
        public Image Inset(float x, float y, float width, float height, InsetShape? shape = null) =>
            parent.Image(shape ?? InsetShape.Sand, x, y, width, height).Named("Inset");

        public Image Pill(float x, float y, float width, float height = 72) =>
            parent.Image(new PillShape(), x, y, width, height).Named("Pill");

        /// <summary>A soft round patch of colour: a glow or a shadow.</summary>
        public Image Halo(float x, float y, float width, float height, Color color, float blur = 24)
        {
            var shape = new HaloShape(Math.Min(width, height) / 2, blur) { MostPixels = 256 };
            return parent.Image(shape, x, y, width, height).Tinted(color).Named("Halo");
        }

        /// <summary>Soft rays that turn by themselves. Give them a speed of 0 where the game's code turns them.</summary>
        public Image Rays(float x, float y, float size, float degreesPerSecond = 6) =>
            parent.Image<RaysImage>(null, x, y, size, size).Named("Rays")
                .With(rays => rays.Node.Add(new Turning { DegreesPerSecond = degreesPerSecond, Enabled = degreesPerSecond != 0 }));

        /// <summary>The pattern that drifts up and right over a background. The game gives it its sprite and its time.</summary>
        public TiledImage FlowIcons() => parent.Overlay("FlowIcons").Add(new TiledImage { Drift = new Vector2(20) / MathF.Sqrt(2) });
    }
}
