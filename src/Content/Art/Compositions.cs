/*
 * Builds pictures by drawing other sprites onto a canvas from back to front, so the order of calls
 * decides what covers what. Place does most of the positioning: it takes a centre and a width and
 * works out the height. The static sprites pair a fixed size with a paint method, which looks its
 * drawings up when it runs. Chest returns a sprite that stacks body, lid and plate according to
 * the skin's name.
 */
using SkiaSharp;

namespace Vantrel.Content.Art;

/// <summary>Pictures that are put together from other pictures.</summary>
public static class Compositions
{
    private static readonly string[] _barToys = ["RubberDuck", "Donut", "Apple", "BeachBall", "Pear", "Mushroom", "IceCream"];

    // From back to front: the toy, its centre, its size and its tilt.
    private static readonly (string Toy, float X, float Y, float Size, float Tilt)[] _crateToys =
    [
        ("Rocket", 280, 132, 230, -12), ("IceCream", 450, 152, 220, 14), ("Pear", 144, 216, 200, -18), ("Cherry", 566, 232, 180, 16),
        ("Donut", 360, 230, 190, 8), ("RubberDuck", 230, 296, 210, -6), ("Apple", 552, 318, 150, 10), ("Mushroom", 448, 304, 190, 6),
        ("BeachBall", 114, 324, 150, 0),
    ];

    public static Sprite Crate { get; } = new PaintedSprite(new(680, 730), PaintCrate);

    public static Sprite FullBar { get; } = new PaintedSprite(new(900, 260), PaintFullBar);

    public static Sprite TimeUp { get; } = new PaintedSprite(new(420), PaintTimeUp);

    public static Sprite RaceOffer { get; } = new PaintedSprite(new(800, 440), PaintRaceOffer);

    /// <summary>A closed chest in one of the skins "Star", "Level", "Gold", "Silver" and "Bronze".</summary>
    public static Sprite Chest(string skin) => new ClosedChest(skin);

    /// <summary>Paints a sprite of that width around a centre.</summary>
    public static void Place(this SKCanvas canvas, Sprite sprite, float x, float y, float width, float tilt = 0)
    {
        // The height keeps the sprite's proportions: the 680 by 730 crate placed 340 wide becomes
        // 365 high.
        var height = width * sprite.Size.Y / sprite.Size.X;
        canvas.DrawSprite(sprite, SKRect.Create(x - width / 2, y - height / 2, width, height), tilt);
    }

    private static void PaintCrate(SKCanvas canvas)
    {
        canvas.Draw(SKRect.Create(58, 632, 564, 60), 30, Painting.Fill(Palette.Dusk.WithAlpha(0.4f)).Soft(12));
        // Back and front share centre and width so that they meet as one box. The toys are painted
        // between them, and the front hides their lower parts.
        canvas.Place(Drawings.At("Pictures/BoxBack"), 340, 470, 640);
        foreach (var toy in _crateToys)
            canvas.Place(Drawings.At($"Toys/{toy.Toy}"), toy.X, toy.Y, toy.Size, toy.Tilt);
        canvas.Place(Drawings.At("Pictures/BoxFront"), 340, 470, 640);
    }

    private static void PaintFullBar(SKCanvas canvas)
    {
        const float Well = 100;
        const float Pitch = 108;
        var frame = SKRect.Create(58, 54, 784, 150);
        canvas.Draw(frame.Grown(12), 52, Painting.Fill(Tone.Red.Bottom.WithAlpha(0.75f)).Soft(14));
        canvas.DrawSprite(new PlateShape(Tone.Violet, 42, 14, Gleams: false), frame);
        foreach (var (index, toy) in _barToys.Index())
        {
            // Seven wells at a pitch of 108 span 6 * 108 + 100 = 748, which with 18 at either end
            // fills the frame's 784. Another toy needs a wider frame or a smaller pitch.
            var well = SKRect.Create(frame.Left + 18 + index * Pitch, frame.Top + 18, Well, Well);
            canvas.DrawSprite(InsetShape.Place, well);
            canvas.Place(Drawings.At($"Toys/{toy}"), well.MidX, well.MidY, Well * 0.84f, index % 2 == 0 ? -5 : 5);
        }
    }

    private static void PaintTimeUp(SKCanvas canvas)
    {
        const int Rays = 14;
        var center = new Vector2(210);
        for (var i = 0; i < Rays; i++)
        {
            // A ray reaches a quarter of the pitch to either side of its direction, so rays and
            // gaps are equally wide, about 12.9 degrees each.
            var left = center + Painting.Towards((i - 0.25f) / Rays, 210);
            var right = center + Painting.Towards((i + 0.25f) / Rays, 210);
            using var ray = Painting.Polygon([center, left, right]);
            // The colour has faded out at 208, just before the ray's straight outer edge, whose
            // middle lies about 208.7 from the centre. So that edge does not show.
            canvas.Draw(ray, Painting.Fill(Color.White).Outwards(center, 208, Tone.Red.Bottom, Tone.Red.Bottom, Tone.Red.Top.WithAlpha(0)));
        }

        canvas.Place(Drawings.At("Icons/Stopwatch").With(SpriteFilter.Shadowed), 208, 196, 270, -14);
    }

    private static void PaintRaceOffer(SKCanvas canvas)
    {
        var sky = SKRect.Create(8, 8, 784, 424);
        // The ink comes before the clip, because it surrounds the sky and would be cut off inside
        // it.
        canvas.InkAround(sky, 40);
        // Holds until the method ends, so the rays and whatever else is painted from here on stay
        // within the rounded sky.
        using var inside = canvas.Inside(sky, 40);
        canvas.Box(sky, 0, Tone.Blue.Bottom, Tone.Ice.Bottom);
        Ornaments.PaintRays(canvas, new(672, 230), 520, 14, 0.55f);
        PaintFinishLine(canvas, left: 492, bottom: sky.Bottom);
        canvas.Place(Chest("Gold").With(SpriteFilter.Shadowed), 672, 226, 236);
        PaintOwl(canvas, hat: 1, 170, 122, 190);
        PaintOwl(canvas, hat: 3, 130, 322, 190);
        PaintOwl(canvas, hat: 0, 366, 226, 240);
    }

    private static void PaintFinishLine(SKCanvas canvas, float left, float bottom)
    {
        const float Square = 27;
        // Two squares make a row: i / 2 is the row and i % 2 the column. With the bottom at 432,
        // 16 rows of 27 fit exactly.
        for (var i = 0; i / 2 * Square < bottom; i++)
        {
            // Adding row and column makes the board alternate: i = 5 is row 2, column 1, and 5 + 2
            // is odd, so it gets ink.
            var color = (i + i / 2) % 2 == 0 ? Color.White : Palette.Ink;
            canvas.Box(SKRect.Create(left + i % 2 * Square, i / 2 * Square, Square, Square), 0, color);
        }
    }

    private static void PaintOwl(SKCanvas canvas, int hat, float x, float y, float width)
    {
        // The hat goes over the body and the wing over both. The three share one centre and width,
        // so they line up only if they are drawn to the same frame.
        Sprite[] parts = [Drawings.At("Pictures/Owl/Body"), Skins.At($"Pictures/Owl/Hat/{hat}"), Drawings.At("Pictures/Owl/Wing")];
        foreach (var part in parts)
            canvas.Place(part, x, y, width, 6);
    }

    private sealed record ClosedChest(string Skin) : Sprite
    {
        public override Vector2 Size => new(512);

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            canvas.DrawSprite(Skins.At($"Pictures/Chest/{Skin}/Body"), Painting.Whole(size));
            canvas.DrawSprite(Skins.At($"Pictures/Chest/{Skin}/Lid"), Painting.Whole(size));
            // "Star" and "Level" have plates of their own, while other skins share one: "Gold"
            // leads to "Pictures/Chest/LockPlate".
            canvas.DrawSprite(Drawings.At($"Pictures/Chest/{(Skin is "Star" or "Level" ? Skin : "Lock")}Plate"), Painting.Whole(size));
        }
    }
}
