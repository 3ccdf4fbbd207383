using Vantrel.Content.Effects;
using Vantrel.Content.Models;
using Vantrel.Content.Sounds;
using Vantrel.Game.Boosters.Opening;
using static Vantrel.Content.Boosters.ShowParts;
using static Vantrel.Game.Model.MagicTiles.MagicNames;

namespace Vantrel.Content.Boosters;

/// <summary>The wizard hat drops in, is tapped by its wand, swells and shakes, and bursts into its balls.</summary>
internal static class HatShow
{
    public const string Address = "Boosters/WizardHat";
    public const string GroupBAddress = "Boosters/WizardHatB";

    private const string SettingsEnding = "Settings";
    private const string FirstFormAddress = "Boosters/MagicHatSettings";
    private const int BallsPerLevel = 3;
    private const float BallPitch = 1.3f;
    private const float BrimY = -1.68f;
    private const float Lands = 0.36f, Tap = MagicHatAnimationBuilderB.TapTime, Shakes = MagicHatAnimationBuilderB.ShakeTime, Puffs = 2.3f;
    private const float IsGone = MagicHatAnimationBuilderB.ThrowTime, Brightens = 2.86f;

    // Three of a kind must merge, so the balls come in threes; in group B of the streak experiment each acts alone.
    // Three balls of lightning would cost as many taps as the one set that it takes. Fire comes first, since a frost that is merged
    // right after the frost of a magic tile saves next to nothing.
    private static readonly string[] _balls = [Fire, Fire, Fire, FrozenTime, FrozenTime, FrozenTime, Fire, Fire, Fire];
    private static readonly string[] _ballsOfGroupB =
        [Lightning, FrozenTime, Wind, Lightning, Lightning, BoxCleaner, Fire, FrozenTime, BoxCleaner];

    public static MagicHatSettings FirstForm => Assets.Require<MagicHatSettings>(FirstFormAddress);
    public static MagicHatSettingB Settings => Assets.Require<MagicHatSettingB>(Address + SettingsEnding);
    public static MagicHatSettingB GroupBSettings => Assets.Require<MagicHatSettingB>(GroupBAddress + SettingsEnding);

    public static void Register()
    {
        Assets.Register(FirstFormAddress, () => new MagicHatSettings());
        Register(Address, _balls);
        Register(GroupBAddress, _ballsOfGroupB);
    }

    private static void Register(string address, string[] balls)
    {
        Assets.Register(address + SettingsEnding, () => new MagicHatSettingB
        {
            EnvironmentReference = address,
            MagicHats = [.. WizardHat.Cloths.Select((cloth, index) => Hat(index + 1, cloth, balls))],
        });
        Assets.RegisterTemplate(address, root => Build(root, balls), () => Prepare(["Models/WizardHat", .. balls.Select(ItemOf)]));
    }

    private static MagicHatB Hat(int level, Color cloth, string[] balls) => new(
        level,
        [.. balls.Take(level * BallsPerLevel).Select((name, index) => new MagicHatEntityReference(name, NodeOf(index)))],
        [new Material { Color = cloth }],
        [new Material { Color = cloth }]);

    private static string ItemOf(string magicName) => $"MagicItems/{magicName}";

    private static string NodeOf(int ball) => $"Ball{ball + 1}";

    private static void Build(Node root, string[] balls)
    {
        // The camera looks down into the box, so the hat lies on its back over the box's centre to appear upright on the screen.
        var parent = new Node("HatParent", root) { LocalPosition = new(0, 9, 3.6f), LocalAngles = new(90, 0, 0) };
        var model = new Node(MagicHatEnvironmentB.ModelName, parent);
        WizardHat.Build(model);
        model.AddEffect("Effects/SymbolHit", active: false).Named("TapSparks").Node.LocalPosition = new(-0.8f, 0.4f, 0);
        model.AddEffect("Effects/HatSparkle", active: false, color: Color.White).Named("Magic").Scale = 190;
        var puff = parent.AddEffect("Effects/HatPuff", active: false).With(effect => effect.Scale = 140).Node;
        parent.PutOn(Layer.TopEffect);
        AddBalls(new Node("Ball", model).Hidden(), balls);
        model.Add(new MagicHatAnimCallback { MagicHatVibrationChannel = Pulse() });
        model.Add(StatePlayer.Once(Conjuring()));
        var cloth = model.Find("Hat_Model/Hat")!.Require<MeshRenderer>();
        AddBackdrop(root, burst: () => Puff(puff, cloth.Material.Color));
        AddSounds(root.Add(new MagicHatEnvironmentB { HatParent = parent }).AnimationEvents);
    }

    /// <summary>
    /// Lays the balls out in rows of three.
    /// The middle row is filled first, so that a hat with only three throws them straight out.
    /// </summary>
    private static void AddBalls(Node grid, string[] balls)
    {
        int[] rows = [0, 1, -1];
        foreach (var (index, name) in balls.Index())
        {
            var ball = Assets.Instantiate(ItemOf(name), grid, active: false);
            ball.Name = NodeOf(index);
            ball.LocalPosition = BallPitch * new Vector3(index % BallsPerLevel - 1, rows[index / BallsPerLevel], 0);
            ball.AddEffect("Effects/SymbolHit", active: false).Named("ball").Scale = 70;
        }
    }

    /// <summary>
    /// Darkens the box behind the hat, which would otherwise look like one more toy in the pile. Its timeline also has the hat burst: the
    /// hat's own ends so soon afterwards that a long frame would leave the burst out.
    /// </summary>
    private static void AddBackdrop(Node root, Action burst)
    {
        var backdrop = root.Sheet("Back", DrawPass.Scene).Overlay("Backdrop");
        backdrop.Dimming().Alpha = 0.72f;
        backdrop.Rays(540, 880, 1400, degreesPerSecond: 24).Faded(0.55f);
        backdrop.Add(StatePlayer.Once(new Timeline("Dusk", Brightens)
            .Alpha((0, 0), (0.3f, 1), (2.55f, 1), (Brightens, 0))
            .Sound(Puffs, "HatOut").Call(Puffs, burst)));
    }

    private static void Puff(Node puff, Color cloth)
    {
        puff.AllBelow<Particles>().ForEach(system => system.StartColor = Color.Lerp(cloth, Color.White, 0.25f));
        puff.SetActive(true);
    }

    private static Timeline Conjuring() => new Timeline("Conjuring", IsGone)
        .Signal<MagicHatAnimCallback>(Shakes, callback => callback.StartSharking())
        .Sound(Lands, "HatIn")
        .On("Hat_Model")
        .Y((0, 8.5f), (Lands, BrimY, Ease.InQuad), (0.44f, BrimY), (0.6f, BrimY + 0.45f, Ease.OutQuad), (0.76f, BrimY, Ease.InQuad))
        .Angle([.. Jiggle(Tap, 1.7f, 4, -9, -2), .. Jiggle(Shakes, 2.26f, 7, 6, 12)])
        .Track((hat, _) => Swelling(hat))
        .On("Wand").Active(0.55f, 1.9f)
        .X((0.55f, -2.2f), (1.04f, -2.5f), (Tap, -2.7f))
        .Y((0.55f, -1.4f), (1.04f, -0.3f, Ease.OutQuad), (Tap, -0.9f, Ease.InQuad))
        .Scale((0.55f, 0), (0.8f, 1, Ease.OutBack), (1.62f, 1), (1.88f, 0, Ease.InBack))
        .Angle((0.55f, -70), (1.04f, 22, Ease.OutQuad), (Tap, -52, Ease.InQuad),
            (1.5f, -8, Ease.OutBack), (1.62f, -8), (1.88f, -80, Ease.InQuad))
        .On("TapSparks").Burst(Tap)
        .On("Magic").Active(Tap, Puffs)
        .On("Ball").Active(Shakes)
        .Scale((Shakes, 0.1f), (Puffs, 1, Ease.InOutQuad))
        .Y((Shakes, -0.6f), (2, -0.6f), (Puffs, 2.6f, Ease.OutBack));

    /// <summary>
    /// Squashes the hat like soft cloth: it grows wide as it is pressed flat, swells with magic, and collapses into the puff.
    /// </summary>
    private static Action<float> Swelling(Node hat)
    {
        var height = Curve.Smooth(
            (0, 1.2f), (Lands - 0.02f, 1.2f), (0.44f, 0.7f), (0.58f, 1.1f), (0.76f, 1), (0.83f, 0.93f), (0.95f, 1),
            (Tap, 1), (1.24f, 0.84f), (1.4f, 1.07f), (1.55f, 1), (2, 0.78f), (2.12f, 1.22f), (Puffs, 0.9f));
        var size = new Curve((1.4f, 1), (2, 1.14f, Ease.InOutSine), (2.16f, 1.1f), (IsGone, 0.15f, Ease.InQuad));
        return time =>
        {
            var tall = height.Evaluate(time);
            hat.LocalScale = size.Evaluate(time) * new Vector3(1 / MathF.Sqrt(tall), tall, 1 / MathF.Sqrt(tall));
        };
    }

    private static void AddSounds(MagicHatAnimationEventsB events)
    {
        events.HatWorkEvent.Sounds("Shimmer");
        events.HatGreenFallEvent.Sounds("BallsGreen");
        events.HatBlueFallEvent.Sounds("BallsBlue");
        events.HatPurpleFallEvent.Sounds("BallsPurple");
    }
}
