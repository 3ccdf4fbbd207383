/*
 * Builds the node trees of two skills and registers them as templates under their addresses. The
 * broom is driven by one timeline, which finds its parts by the node names given in BuildBroom and
 * reports the start of the sweep to the event component on the same node. The comet gets only a
 * canvas and effects here, with no timeline.
 */
using Vantrel.Content.Effects;
using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Boosters.Visuals;
using static Vantrel.Content.Boosters.ShowParts;

namespace Vantrel.Content.Boosters;

/// <summary>The skills that act on the slot bar: the broom, and the comet that opens the extra place.</summary>
internal static class BarSkills
{
    public const string BroomAddress = "Skills/Broom";
    public const string CometAddress = "Skills/BoxAdder";

    /// <summary>
    /// Sweeping sets these between literal key times, so its keys stay in order only while Sweeps
    /// lies between 0.9 and 1.16.
    /// </summary>
    private const float Sweeps = BoxCleanerEffectLogic.SweepTime, HasSwept = Sweeps + 0.2f;
    private const float BroomWidth = 200;

    public static void Register()
    {
        Assets.RegisterTemplate(BroomAddress, BuildBroom);
        Assets.RegisterTemplate(CometAddress, BuildComet);
    }

    private static void BuildBroom(Node root)
    {
        var place = root.Sheet("Canvas_1", DrawPass.Overlays).Part("Broom_VariantFX", 130, 1474);
        var hand = place.Part("Hand", 0, 0);
        hand.Part("Bristles", 0, 90).AddEffect("Effects/Sweep", active: false).Named("Dust");
        hand.Part("Grip", 0, -50).Picture("Broom", 0, 0, BroomWidth);
        place.AddEffect("Effects/ItemNew");
        place.Add(new BoxCleanerAnimationEvent { BoxCleanerVibrationChannel = Pulse() });
        place.Add(StatePlayer.Once(Sweeping()));
    }

    /// <summary>
    /// The hand draws back by 25, returns by Sweeps and then shoots 720 to the right within 0.2,
    /// and dust is emitted just for that stretch. Renaming a part in BuildBroom means changing its
    /// path here too.
    /// </summary>
    private static Timeline Sweeping() => new Timeline("Sweep", SkillSettings.BroomLength)
        .Signal<BoxCleanerAnimationEvent>(Sweeps, broom => broom.OnBroomStart())
        .On("Hand").OffsetX((0.55f, 0), (0.9f, -25, Ease.InOutSine), (Sweeps, 0, Ease.InQuad), (HasSwept, 720), (1.36f, 750, Ease.OutQuad))
        .OffsetY((HasSwept, 0), (1.4f, 110, Ease.OutQuad))
        .On("Hand/Grip").Scale((0, 0), (0.35f, 1, Ease.OutBack), (1.32f, 1), (1.55f, 0, Ease.InBack))
        .Angle((0, 400), (0.42f, -6, Ease.OutCubic), (0.55f, 0, Ease.InOutSine), (0.9f, -30, Ease.InOutSine),
            (Sweeps + 0.06f, -24), (1.28f, 48, Ease.OutQuad), (1.55f, 130, Ease.InQuad))
        .On("Hand/Bristles/Dust").Burst(Sweeps).Signal<Particles>(HasSwept, dust => dust.StopEmitting());

    private static void BuildComet(Node root)
    {
        root.Add(new Canvas { Pass = DrawPass.Overlays, CatchesTaps = false });
        root.AddEffect("Effects/TrailsParticle").Scale = 115;
        // Unlike the trail, this one is created inactive and does not start with the template.
        root.AddEffect("Effects/AdderParticle", active: false);
    }
}
