/*
 * Builds the slot machine as a template: a lever, a cabinet, three clipped reels, a frame and
 * blinking lamps on a dark layer. The helpers return the players, runners and particles they make,
 * and Build hands these to one SlotMachineBehaviour, which gets the timing and the symbols'
 * sprites as well. The spin is as long as the reel sound, and the lamps' timeline uses the same
 * length.
 */
using Vantrel.Content.Effects;
using Vantrel.Content.Sounds;
using Vantrel.Content.Sounds.Recipes;
using Vantrel.Game.Boosters.Tiles;
using Vantrel.Game.Model.MagicTiles;

namespace Vantrel.Content.Views.InLevel;

/// <summary>The slot machine that reveals a level's magic tile.</summary>
public static class SlotMachineView
{
    public const string Address = "UI/SlotMachine";

    private const float MiddleY = 865;
    private const float WindowY = MiddleY + 20;
    private const float SymbolSize = 170;
    /// <summary>
    /// Build takes two stop intervals off the spin for TotalTime, one for each reel after the
    /// first. The factor therefore depends on there being three reels.
    /// </summary>
    private const float SpinSeconds = BoosterSounds.ReelSeconds, StopInterval = 0.2f;

    private static readonly float[] _reelsX = [310, 540, 770];
    /// <summary>
    /// Blur strengths from weakest to strongest. With the sharp sprite in front, a symbol has five
    /// steps.
    /// </summary>
    private static readonly float[] _blurSteps = [0.015f, 0.035f, 0.06f, 0.09f];

    /// <summary>The magic tiles in the order of their symbols' numbers.</summary>
    public static IReadOnlyList<string> Symbols { get; } =
        [MagicNames.Lightning, MagicNames.Fire, MagicNames.FrozenTime, MagicNames.BoxAdder, MagicNames.BoxCleaner, MagicNames.Wind];

    public static void Register() => Assets.RegisterTemplate(Address, Build);

    private static void Build(Node root)
    {
        var slot = root.AsScreen().DarkLayer().Named("BlackMask").Node.Overlay("Slot");
        slot.Rays(540, MiddleY, 1700).Faded(0.5f);
        // Siblings are drawn in the order they are built, so the lever lies behind the cabinet,
        // and the reels lie between cabinet and frame.
        var lever = AddLever(slot);
        slot.Picture("SlotMachine/Cabinet", 540, MiddleY);
        // ToList builds the reels now. A lazy query would run when the behaviour's initializer
        // reads it, after the frame, and the reels would cover the frame.
        var reels = _reelsX.Select(x => AddReel(slot, x)).ToList();
        slot.Picture("SlotMachine/Frame", 540, MiddleY);

        // Sparks and results are built on the root, not on the dark layer, so that they do not fade out with the machine.
        slot.Add(new SlotMachineBehaviour
        {
            StartSpeed = 5000,
            TotalTime = SpinSeconds - 2 * StopInterval,
            StopInterval = StopInterval,
            FrontAnimation = (lever, "Pull"),
            BackAnimation = (AddLamps(slot), "Run"),
            ElementSprites = [.. Symbols.Select(BlurSteps)],
            SlotMachineRunners = reels,
            SlotElementAppearParticles = [.. _reelsX.Select(x => AddSparks(root, x))],
            SelectedSlotElements =
            [
                .. _reelsX.Select(x =>
                    root.Image(null, x, WindowY, SymbolSize, SymbolSize).Named("Result").With(image => image.Enabled = false)),
            ],
            TurnAudioReference = SoundCatalog.Folder + "ReelTurn",
            SelectAudioReference = SoundCatalog.Folder + "ReelStop",
        });
    }

    private static StatePlayer AddLever(Node slot)
    {
        // The hinge is the pivot at (960, 929), and the picture sits above it, so scaling the
        // hinge moves the lever about its foot.
        var hinge = slot.Part("Lever", 540 + 420, MiddleY + 64);
        hinge.Picture("SlotMachine/Lever", 20, -114);
        // A negative scale flips the lever below its hinge. It is down at 0.16 s, rests until 0.24
        // s and springs back by 0.6 s.
        var pull = new Timeline("Pull", 0.6f).ScaleY((0, 1), (0.16f, -0.55f, Ease.InQuad), (0.24f, -0.55f), (0.6f, 1, Ease.OutBack));
        return hinge.Add(new StatePlayer { States = [pull] });
    }

    private static StatePlayer AddLamps(Node slot)
    {
        const int Changes = 8;
        var lamps = slot.Overlay("Lamps");
        var run = new Timeline("Run", SpinSeconds);
        foreach (var (phase, name) in ((string[])["LampsEven", "LampsOdd"]).Index())
        {
            // The phase sets the two pictures against each other: at change 0 the even lamps have
            // alpha 0 and the odd ones 1, at change 1 the reverse. The extra key at the end lights
            // both.
            var blinks = Enumerable.Range(0, Changes).Select(change => new CurveKey(SpinSeconds * change / Changes, (change + phase) % 2));
            run.On(lamps.Picture($"SlotMachine/{name}", 540, WindowY).Node).Alpha([.. blinks, (SpinSeconds, 1)]);
        }

        return lamps.Add(new StatePlayer { States = [run] });
    }

    private static SlotMachineRunner AddReel(Node slot, float x)
    {
        // The four images stand at y -70, 130, 330 and 530, and the clip shows 0 to 260, so the
        // second one is centred. From 400 down to -400 is 800, which is four pitches for four
        // images; a change to one of these numbers must keep that match.
        const float Width = 200, Height = 260, Pitch = 200;
        var window = slot.Part("Reel", x, WindowY, Width, Height).Add(new Clip()).Node;
        return new SlotMachineRunner
        {
            TopHeight = 2 * Pitch,
            BottomHeight = -2 * Pitch,
            ElementImages =
            [
                .. Enumerable.Range(-1, 4).Select(place =>
                    window.Image(null, Width / 2, Height / 2 + place * Pitch, SymbolSize, SymbolSize)),
            ],
        };
    }

    private static BlurSprites BlurSteps(string name)
    {
        var sharp = Surfaces.SpriteAt($"Icons/Reels/{name}");
        return new BlurSprites([sharp, .. _blurSteps.Select(blur => sharp.Blurred(0, blur))]);
    }

    private static Particles AddSparks(Node root, float x)
    {
        var sparks = root.Part("Sparks", x, WindowY).AddEffect("Effects/SymbolAppear");
        // The particle systems below the effect must not start by themselves when their node
        // becomes active, as the sparks belong to a reel's stop.
        sparks.Node.AllBelow<Particles>().ForEach(system => system.PlayOnActivation = false);
        return sparks;
    }
}
