/*
 * Builds the race track as a column of lanes and hands its moving parts to a RaceTrack component.
 * Build creates the component first, then AddLane adds one lane per racer and appends its name,
 * rank, owl, medal and chest to the component's lists. Those lists share one order, so an index
 * means the same lane in each of them, and row 0 is the player. Positions inside a lane are
 * measured from the lane's own top left corner.
 */
using SkiaSharp;
using Vantrel.Game.Events.Race.Screens;
using Vantrel.Game.Model.Race;

namespace Vantrel.Content.Views.Events;

/// <summary>The track of the progress page: a lane with an owl for each racer. The player's lane is the gold one at the top.</summary>
internal static class RaceLanes
{
    private const int Lanes = 1 + MagicRaceConductor.RobotCount;
    private const int Hats = 5;
    private const float Width = 900;
    private const float Height = 170;
    private const float TrackHeight = 930;
    /// <summary>
    /// Distance between the middles of neighbouring lanes. With four robots it would be 930 / 5 =
    /// 186, which leaves a gap of 16 between cards 170 high.
    /// </summary>
    private const float Step = TrackHeight / Lanes;
    private const float Start = 90;
    private const float FinishLine = 640;
    private const float PrizeX = 826;
    private const float Square = 18;
    /// <summary>
    /// Nine squares, 162 in all. The remaining 8 of the lane's height go to the card as its third
    /// measure, so the chequers cover the face and not the edge below it.
    /// </summary>
    private const float FaceHeight = 9 * Square;

    private static readonly Sprite _chequers = new PaintedSprite(new(2 * Square, FaceHeight), PaintChequers);
    private static readonly Tone _rivalLane = new(0xDDF3FF, 0xB4DFFF, 0x6FA9DE, 0x2B1C5A);
    private static readonly Tone _playerLane = new(0xFFF09A, 0xFFCB45, 0xD98A14, 0x8F4204);

    /// <summary>The skins of the prize chests, by place.</summary>
    public static IReadOnlyList<string> Chests { get; } = ["Chest/Gold", "Chest/Silver", "Chest/Bronze"];

    public static RaceTrack Build(Node panel, float top, Action onClaim)
    {
        var track = panel.Overlay("Track").Add(new RaceTrack
        {
            TrackLength = 600,
            TrackEndPositionX = 680,
            RankPlaceSprites = [.. Chests.Select((_, place) => Surfaces.SpriteAt($"Medal{place + 1}"))],
            ChestSprites = [.. Chests.Select(chest => Surfaces.SpriteAt($"Pictures/{chest}"))],
            RankPlaceParticleAssets = ["Effects/MedalBurst"],
        });
        for (var row = 0; row < Lanes; row++)
            AddLane(track, row, top + Height / 2 + row * Step);
        // Must follow the loop, which fills RankChests. Entry 0 is the player's chest, so a
        // rival's chest gets no button.
        track.RankChests[0].Add(new Button()).OnClick(onClaim);
        return track;
    }

    private static void AddLane(RaceTrack track, int row, float y)
    {
        var isPlayer = row == 0;
        var ground = new CardShape(isPlayer ? _playerLane : _rivalLane, 34, Height - FaceHeight, 4);
        var lane = track.Node.Image(ground, 540, y, Width, Height).Named($"Lane{row}").Node;
        // Dashes start at x = 90, 170 and so on up to 650, which makes eight. The last ends at
        // 690, short of the chequers that begin at 712; without the 50 taken off, a further dash
        // at 730 would run into them.
        for (var x = Start; x < Start + FinishLine - 50; x += 80)
            lane.Image(new CardShape(Tone.Milk, CardShape.Round), x + 20, 76, 40, 10).Faded(0.75f);
        lane.Image(_chequers, Start + FinishLine, FaceHeight / 2, 2 * Square, FaceHeight);
        track.RacerNameTexts.Add(lane.Plain("", 28, 142, 32, isPlayer ? _playerLane.Line : Palette.Ink).Left().Within(560).Named("Name"));
        AddPrize(track, lane);

        // The outer node holds the start position, so the racer's own position is zero at the
        // start and its movement can be measured from there.
        var racer = lane.Part("Start", Start, 56).Part("Racer", 0, 0);
        // The hat also sets the phase of the wing beat. From a sixth lane on, hats would repeat,
        // and with them the phase.
        AddOwl(racer, hat: row % Hats);
        track.RacerRankTexts.Add(racer.Badge("0", 68, 34, 34, isPlayer ? Tone.Green : Tone.Night).Text);
        track.RacerTransforms.Add(racer);
    }

    private static void AddPrize(RaceTrack track, Node lane)
    {
        // Twice the distance from the prize's middle to the lane's right edge: 2 * (900 - 826) =
        // 148. The clipped area thus runs from 752 to 900, just right of the chequers, which end
        // at 748.
        const float Room = 2 * (Width - PrizeX);
        const float ChestSize = 130;
        var end = lane.Part("End", PrizeX, FaceHeight / 2, Room, FaceHeight);
        end.Add<Clip>();
        track.RankPlaceImages.Add(end.Icon("Medal1", Room / 2, FaceHeight / 2, 124).Named("Medal"));

        var chest = end.Part("Chest", Room / 2, FaceHeight / 2, ChestSize, ChestSize).Hidden();
        chest.Picture(Chests[0], ChestSize / 2, ChestSize / 2 - 6, 150).Named("TreasureChest");
        chest.Icon("Medal1", ChestSize - 28, ChestSize - 26, 72).Named("Place");
        track.RankChests.Add(chest);
    }

    private static void AddOwl(Node racer, int hat)
    {
        const float Size = 144;
        var owl = racer.Part("Owl", 0, 0, Size, Size);
        owl.Picture("Owl/Body", Size / 2, Size / 2, Size);
        owl.Picture($"Owl/Hat/{hat}", Size / 2, Size / 2, Size);
        // The shoulder in the drawing, which is 256 wide, scaled to the owl: (112, 166) becomes
        // (63, 93.375). The wing's node stands there so that it turns about the shoulder, and its
        // picture is shifted back by the same amount to line up with the body.
        var shoulder = new Vector2(112, 166) * Size / 256;
        var wing = owl.Part("Wing", shoulder.X, shoulder.Y);
        wing.Picture("Owl/Wing", Size / 2 - shoulder.X, Size / 2 - shoulder.Y, Size);
        owl.Add(new OwlFlight(wing, phase: hat));
    }

    private static void PaintChequers(SKCanvas canvas)
    {
        // Two columns of nine give 18 squares. Square 3 is row 1, column 1; the sum is even, so it
        // is dark like square 0.
        for (var square = 0; square < 2 * FaceHeight / Square; square++)
        {
            var (row, column) = Math.DivRem(square, 2);
            var color = (row + column) % 2 == 0 ? Palette.Ink : Color.White;
            canvas.Box(SKRect.Create(column * Square, row * Square, Square, Square), 0, color);
        }
    }
}
