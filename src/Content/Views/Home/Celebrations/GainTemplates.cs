/*
 * Builds the short gain celebrations for the level chest, the race, the pig bank and the pack bar.
 * Each Build method makes one timeline, adds to it through the shared helpers, hands it to a
 * TimelinePlayer and has it tell the step's controller when it is done. The timeline is changed in
 * place, so tracks may still be added after a player holds it. Tracks name the entrance by the key
 * CelebrationParts.Entrance, which HomeCelebrations binds to a node of the home screen.
 */
using Vantrel.Content.Effects;
using Vantrel.Content.Sounds;
using Vantrel.Content.Views.Home.Entrances;
using Vantrel.Game.Core;
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Home.Celebrations.Steps;
using static Vantrel.Content.Views.Home.Celebrations.CelebrationParts;

namespace Vantrel.Content.Views.Home.Celebrations;

/// <summary>The steps that play by themselves: something small flies into an entrance, and its ring or bar fills.</summary>
internal static class GainTemplates
{
    /// <summary>When the flight lands and the fill begins.</summary>
    public const float FillTime = 0.57f;

    /// <summary>How far beside its entrance a tip pops up.</summary>
    public const float TipDistance = 220;

    private const float Seconds = 1.2f;
    private const float LeaveTime = 0.28f;

    public static void BuildLevelChest(Node root)
    {
        var timeline = new Timeline("LevelChest", Seconds);
        var place = AddPlace(root, timeline);
        var animation = AddRingFill(root, timeline, place, Tone.Green);
        var tip = FlyPlusOne(timeline, place, Tone.Green, FillTime);
        root.Add(new LevelChestCongratulationView { CongratulationAnimation = animation, TipText = tip });
        timeline.Done<LevelChestCongratulationController>(controller => controller.OnCompleteSignalReceive());
    }

    public static void BuildRaceProgress(Node root)
    {
        var timeline = new Timeline("RaceProgress", Seconds);
        // No ring is filled here, so there is no ProgressFillAnimation, and the arrival need not
        // match FillTime.
        var tip = FlyPlusOne(timeline, AddPlace(root, timeline), Tone.Blue, arrives: 0.7f);
        var animation = root.Add(new CongratulationAnimation { PlayableDirector = root.Add(new TimelinePlayer { Timeline = timeline }) });
        root.Add(new MagicRaceProgressCongratulationView { ProgressAnimation = animation, TipText = tip });
        timeline.Done<MagicRaceProgressCongratulationController>(controller => controller.OnCompleteSignalReceive());
    }

    /// <summary>Flies a "+1" into an entrance from its left, which suits the entrances on the right of the screen.</summary>
    private static Text FlyPlusOne(Timeline timeline, Node place, Tone tone, float arrives)
    {
        var tip = place.Badge("+1", 0, 0, 58, tone);
        timeline.On(tip.Node.Hidden()).FlyIn(new(-TipDistance, 0), 0, LeaveTime, arrives);
        Hit(timeline, place, arrives, "item-claim");
        return tip.Text;
    }

    private static void Hit(Timeline timeline, Node place, float time, string sound) =>
        timeline.Sound(time, sound).BounceIcon(time).On(AddBurst(place).Node).Burst(time);

    /// <summary>The burst of stars, made smaller than on a counter so that it does not hide the fill.</summary>
    public static Particles AddBurst(Node place) => place.AddEffect(CoreAssets.StarBurst, active: false).With(burst => burst.Scale = 62);

    public static void BuildPigBank(Node root)
    {
        var timeline = new Timeline("PigBank", Seconds);
        var place = AddPlace(root, timeline);
        Vector2[] coins = [new(-38, -14), new(38, -14), new(0, 30)];
        foreach (var (index, offset) in coins.Index())
        {
            // Each coin runs the same flight 0.05 later than the one before: the first leaves at
            // 0.28 and lands at 0.57, the third leaves at 0.38 and lands at 0.67. The hit below
            // comes with the first landing.
            var lag = 0.05f * index;
            var coin = place.Picture("Coin", 0, 0, 76).Node.Hidden();
            timeline.On(coin).FlyIn(offset + new Vector2(TipDistance - 20, 0), lag, LeaveTime + lag, FillTime + lag);
        }

        var tip = place.Badge("+0", TipDistance + 140, 0, 54, Tone.Violet);
        timeline.On(tip.Node).PopUp(0).Alpha((0.85f, 1), (1.15f, 0)).OffsetY((0.85f, 0), (1.15f, 40));
        Hit(timeline, place, FillTime, "GoldBurst");
        root.Add(new PigBankCongratulationView { CongratulationAnimation = AddFill(root, timeline), TipText = tip.Text });
        timeline.Done<PigCongratulationController>(controller => controller.OnCompleteSignalReceive());
    }

    public static void BuildPackUnlock(Node root)
    {
        var timeline = new Timeline("PackUnlock", Seconds);
        var effects = root.AsCelebration().Part("Effects", 540, 960);
        // A child of the holder, so its offsets are measured from the bar's head, to which
        // RideOnBar moves the holder. At FillTime they reach zero and the spark sits on the head.
        var spark = effects.Part("Spark", 0, 0);
        var trail = spark.AddEffect("Effects/BarHead").With(head => head.Scale = 125);
        var animation = root.Add(new PackUnlockCongratulationAnimation
        {
            PlayableDirector = root.Add(new TimelinePlayer { Timeline = timeline }),
            ProgressFillAnimation = root.Add(new ProgressFillAnimation()),
            VfxHolder = effects,
        });
        root.Add(new PackUnlockCongratulationView { PackUnlockAnimation = animation });
        timeline.On(effects).Track(RideOnBar)
            .On(spark).OffsetX((0, 160), (FillTime, 0, Ease.OutSine))
            .OffsetY((0, 300), (0.2f, 360, Ease.OutQuad), (FillTime, 0, Ease.InQuad))
            .Alpha((0.95f, 1), (Seconds, 0))
            .On(AddBurst(effects).Node).Burst(FillTime)
            .Call(FillTime, animation.OnCompleteSignalReceive).Call(1, () => trail.StopEmitting())
            .Done<PackUnlockCongratulationController>(controller => controller.OnCompleteSignalReceive());
    }

    /// <summary>
    /// Gives the action that keeps the rider on the end of the bar's fill, or null when the
    /// entrance, its bar or the bar's image is not found. The fill amount is read at each call, so
    /// the rider moves along as the bar fills: at 0.25 it is a quarter of the way across the image,
    /// at half its height.
    /// </summary>
    private static Action<float>? RideOnBar(Node rider, NodeFinder find)
    {
        if (find(Entrance)?.GetBelow<FillRangeProgressBar>()?.ProgressImage is not { } fill)
            return null;
        return _ => rider.Position = fill.Node.ToWorld(new Vector3(fill.Rect.Local.At(new(fill.FillAmount, 0.5f)), 0));
    }

    /// <summary>Makes the root a celebration, with a point that stays on the entrance's middle.</summary>
    public static Node AddPlace(Node root, Timeline timeline)
    {
        var place = root.AsCelebration().Part("Place", 540, 960);
        timeline.On(place).At(Entrance);
        return place;
    }

    /// <summary>The fill of a chest's ring, with a spark on its head.</summary>
    public static ChestAnimation AddRingFill(Node root, Timeline timeline, Node place, Tone tone)
    {
        // The spark hangs one ring radius above the middle of this holder, so turning the holder
        // carries the spark round the rim.
        var holder = place.Part("Head", 0, 0).Hidden();
        var head = holder.Part("Rim", 0, -EntranceLook.Radius).AddEffect("Effects/BarHead", color: tone.Top);
        timeline.Call(FillTime, () => holder.SetActive(true)).Call(1, () => head.StopEmitting()).On(holder).Alpha((0.95f, 1), (Seconds, 0));
        return AddFill(root, timeline, holder, AddPulses(root));
    }

    /// <summary>
    /// The player runs the whole timeline, and the call at FillTime starts the fill as the flight
    /// lands. Despite the method's name, that call does not mark the end, which Done reports.
    /// Without a head or pulses, as for the pig bank, those properties are null.
    /// </summary>
    private static ChestAnimation AddFill(Node root, Timeline timeline, Node? head = null, NewChestAnimation? pulses = null)
    {
        var animation = root.Add(new ChestAnimation
        {
            PlayableDirector = root.Add(new TimelinePlayer { Timeline = timeline }),
            ProgressFillAnimation = root.Add(new ProgressFillAnimation { VfxHolder = head }),
            VfxHolder = head,
            NewChestAnimation = pulses,
        });
        timeline.Call(FillTime, animation.OnCompleteSignalReceive);
        return animation;
    }

    /// <summary>
    /// The player gets no timeline here; the two candidates are given to NewChestAnimation instead.
    /// </summary>
    private static NewChestAnimation AddPulses(Node root)
    {
        var node = new Node("NewProgressTimeline", root);
        return node.Add(new NewChestAnimation
        {
            NewProgressDirector = node.Add(new TimelinePlayer()),
            FirstChestTimeline = Pulse("FirstChest", (0, 1), (0.15f, 1.15f), (0.3f, 1), (0.45f, 1.15f), (0.6f, 1)),
            NormalChestTimeline = Pulse("NormalChest", (0, 1), (0.3f, 1.15f), (0.6f, 1)),
        });

        // Both pulses last 0.6 and update the count at 0.3: between the two beats for the first
        // chest, at the peak of the single beat for the normal one. The signal names
        // ChestAnimation by type because AddFill adds it to the root only after these timelines
        // are built.
        Timeline Pulse(string name, params CurveKey[] scale) => new Timeline(name, 0.6f)
            .On(Entrance).Scale(scale)
            .On(root).Signal<ChestAnimation>(0.3f, animation => animation.UpdateChestCount());
    }
}
