/*
 * Defines the pictures that particles can show, painted in code on a square from -1 to 1 with y
 * pointing down. Each field registers a painter with one shared sheet, except Frost, which has a
 * texture of its own. The textures are made when first asked for, and Prepare forces both early.
 * Most shapes are white or grey with varying alpha, which leaves their colour to the particle
 * styles.
 */
using SkiaSharp;
using static Vantrel.Content.Effects.Shapes.ShapePainting;

namespace Vantrel.Content.Effects.Shapes;

/// <summary>What particles look like. Shapes with a direction point to the right.</summary>
internal static class Shape
{
    /// <summary>
    /// Has to be the first field: static fields are set in the order of the text, and the shapes
    /// below call Add on it.
    /// </summary>
    private static readonly ShapeSheet _sheet = new();

    /// <summary>
    /// Solid out to 0.6 of the radius, then a soft rim that reaches zero at the border of the
    /// square's inner circle.
    /// </summary>
    public static readonly ParticleShape Dot = _sheet.Add(canvas => canvas.Flood(Radial((0.6f, 1), (0.72f, 0.35f), (1, 0))));
    public static readonly ParticleShape Glow =
        _sheet.Add(canvas => canvas.Flood(Radial((0, 1), (0.25f, 0.88f), (0.5f, 0.5f), (0.75f, 0.15f), (0.9f, 0.03f), (1, 0))));
    /// <summary>
    /// The bright line lies between 0.92 and 0.98, with a faint glow on its inner side only. Alpha
    /// is back at zero at 1, so the line isn't cut off by the square.
    /// </summary>
    public static readonly ParticleShape Ring =
        _sheet.Add(canvas => canvas.Flood(Radial((0.6f, 0), (0.8f, 0.12f), (0.89f, 0.4f), (0.92f, 1), (0.98f, 1), (1, 0))));
    public static readonly ParticleShape Halo =
        _sheet.Add(canvas => canvas.Flood(Radial((0.38f, 0), (0.52f, 0.35f), (0.63f, 1), (0.75f, 0.45f), (0.88f, 0.1f), (1, 0))));
    public static readonly ParticleShape Star = _sheet.Add(PaintStar);
    public static readonly ParticleShape Spark = _sheet.Add(PaintSpark);
    /// <summary>
    /// Almost clear at the pointed left end and solid from the middle to the rounded head on the
    /// right, so it looks like motion when turned along its flight.
    /// </summary>
    public static readonly ParticleShape Streak =
        _sheet.Add(canvas => canvas.Fill("M-1 0L.7 -.9Q1 -.9 1 0Q1 .9 .7 .9Z", Across(0.1f, 1, 1)));
    public static readonly ParticleShape Flake = _sheet.Add(PaintFlake);
    public static readonly ParticleShape Paper =
        _sheet.Add(canvas => canvas.Fill("M-.8 -.7Q0 -1 .8 -.7V.8Q0 .5 -.8 .8Z", Lit(0.88f), 0.12f));
    public static readonly ParticleShape Ribbon = _sheet.Add(PaintRibbon);
    public static readonly ParticleShape Flame = _sheet.Add(PaintFlame);
    public static readonly ParticleShape Puff = _sheet.Add(PaintPuff);
    public static readonly ParticleShape Coin = _sheet.Add(PaintCoin);
    public static readonly ParticleShape Shard = _sheet.Add(PaintShard);
    public static readonly ParticleShape Plus = _sheet.Add(PaintPlus);
    public static readonly ParticleShape Leaf = _sheet.Add(PaintLeaf);
    /// <summary>
    /// Bulges downwards as painted; a style that needs the other bend gives a negative height in
    /// Proportions.
    /// </summary>
    public static readonly ParticleShape Arc =
        _sheet.Add(canvas => canvas.Fill("M-1 -.7Q0 1.3 .95 -.3Q1 -.8 .82 -.65Q0 .6 -1 -.7Z", Across(0, 0.8f, 1)));
    /// <summary>
    /// The alphas are symmetrical and fill the whole height, so only the left and right sides are
    /// soft and the band can be stretched to any length.
    /// </summary>
    public static readonly ParticleShape Band = _sheet.Add(canvas => canvas.Flood(Across(0, 0.1f, 0.4f, 0.85f, 1, 0.85f, 0.4f, 0.1f, 0)));
    public static readonly ParticleShape Beam =
        _sheet.Add(canvas => canvas.Fill("M-1 -.12L1 -1V1L-1 .12Z", Across(0, 1, 0.7f, 0.4f, 0.15f, 0)));
    public static readonly ParticleShape Rays = _sheet.Add(PaintRays);

    /// <summary>
    /// Takes the whole of its own texture, because a picture for the full view needs far more
    /// pixels than a particle and another ratio.
    /// </summary>
    public static readonly ParticleShape Frost = new(new Lazy<Texture>(FrostPicture.Make), Area.Unit);

    /// <summary>Paints the pictures now, which otherwise happens when the first effect is drawn. Any thread may call it.</summary>
    public static void Prepare() => _ = (_sheet.Texture.Value, Frost.Sheet.Value);

    private static void PaintStar(SKCanvas canvas)
    {
        var star = StarPath(5, 0.76f, 0.38f);
        // The darker star is grown by 0.21 and the lit one over it by 0.13, which leaves a rim
        // 0.08 wide. The tips reach 0.76 + 0.21 = 0.97, just inside the square, so a larger value
        // would clip them.
        canvas.Fill(star, Grey(0.74f), 0.21f);
        canvas.Fill(star, Lit(0.92f), 0.13f);
    }

    private static void PaintSpark(SKCanvas canvas)
    {
        // A faint halo goes down first, to keep the thin points of the star from looking hard.
        canvas.Flood(Radial((0, 0.7f), (0.35f, 0.28f), (0.75f, 0)));
        canvas.Fill("M0 -.95Q.16 -.16 .95 0Q.16 .16 0 .95Q-.16 .16 -.95 0Q-.16 -.16 0 -.95Z", SKColors.White, 0.035f);
    }

    private static void PaintFlake(SKCanvas canvas)
    {
        canvas.Flood(Radial((0, 0.5f), (1, 0)));
        // Six turns of 60 degrees bring the canvas back to where it began, and each pass paints
        // one arm with its two barbs.
        for (var arm = 0; arm < 6; arm++, canvas.RotateDegrees(60))
            canvas.Stroke("M0 0H.88M.72 -.22L.5 0L.72 .22", SKColors.White, 0.15f);
    }

    private static void PaintRibbon(SKCanvas canvas)
    {
        // The grey parts are the ribbon's far side. They are painted first, so that the round ends
        // of the white parts cover the joins.
        canvas.Stroke("M-.42 .55C-.25 .55 -.17 -.55 0 -.55M.42 .55C.6 .55 .68 -.4 .82 -.55", Grey(0.78f), 0.3f);
        canvas.Stroke("M-.84 -.55C-.67 -.55 -.6 .55 -.42 .55M0 -.55C.17 -.55 .25 .55 .42 .55", SKColors.White, 0.3f);
    }

    private static void PaintFlame(SKCanvas canvas)
    {
        canvas.Flood(Radial((0.2f, 0.6f), (1, 0)));
        // The tip lies on the right, where alpha falls from 1 in the middle to 0.7.
        canvas.Fill("M.98 .1C.55 .1 .3 .55 -.2 .55C-.9 .55 -.9 -.55 -.2 -.55C.3 -.55 .5 -.1 .98 .1Z", Across(1, 1, 0.7f));
    }

    private static void PaintPuff(SKCanvas canvas)
    {
        // The four circles form a single path and run the same way round, so their overlaps stay
        // filled and one gradient lights the whole cloud without seams.
        var cloud = CirclePath(0.5f, -0.42f, 0.15f) + CirclePath(0.56f, -0.05f, -0.3f)
            + CirclePath(0.48f, 0.46f, 0.02f) + CirclePath(0.5f, 0.08f, 0.38f);
        canvas.Fill(cloud, Lit(0.84f));
    }

    // The one shape in colours of its own: a coin must look like the game's other coins.
    private static void PaintCoin(SKCanvas canvas)
    {
        // The discs go from large to small, each leaving a rim of the one below; the star and the
        // highlight come last.
        canvas.Fill(CirclePath(0.97f), new SKColor(0xFF8F4204));
        canvas.Fill(CirclePath(0.86f), new SKColor(0xFFFFE85C));
        canvas.Fill(CirclePath(0.62f), new SKColor(0xFFFFA814));
        canvas.Fill(StarPath(5, 0.4f, 0.2f), new SKColor(0xFFFFF3A8), 0.06f);
        canvas.Stroke("M-.7 -.24Q-.58 -.58 -.24 -.7", SKColors.White, 0.11f);
    }

    private static void PaintShard(SKCanvas canvas)
    {
        // Paints the whole outline grey, then a white facet over the upper part, so the lower edge
        // looks turned away from the light.
        canvas.Fill("M.92 0L-.3 -.55L-.85 -.05L-.4 .55Z", Grey(0.8f), 0.05f);
        canvas.Fill("M.92 0L-.3 -.55L-.85 -.05L-.25 .1Z", SKColors.White, 0.03f);
    }

    private static void PaintPlus(SKCanvas canvas)
    {
        // The same cross twice: strokes of 0.7 and 0.48 leave a grey rim 0.11 wide, and the round
        // ends reach 0.62 + 0.35 = 0.97.
        canvas.Stroke("M-.62 0H.62M0 -.62V.62", Grey(0.6f), 0.7f);
        canvas.Stroke("M-.62 0H.62M0 -.62V.62", SKColors.White, 0.48f);
    }

    private static void PaintLeaf(SKCanvas canvas)
    {
        canvas.Fill("M.92 0Q0 -1 -.7 0Q0 1 .92 0Z", Lit(0.8f), 0.04f);
        // The vein starts at -0.92, left of the blade's end at -0.7, and so forms the stalk too.
        canvas.Stroke("M-.92 .08Q-.3 -.06 .5 0", Grey(0.62f), 0.09f);
    }

    private static void PaintRays(SKCanvas canvas)
    {
        // Twelve turns of 30 degrees make a full circle. Even rays fade out at 0.98 and odd ones
        // at 0.7, so long and short alternate. The gradient is centred on the point the canvas
        // turns about, so it fits each ray.
        for (var ray = 0; ray < 12; ray++, canvas.RotateDegrees(30))
            canvas.Fill("M0 0L.99 -.12V.12Z", Radial((0.15f, 1), (ray % 2 == 0 ? 0.98f : 0.7f, 0)));
    }
}
