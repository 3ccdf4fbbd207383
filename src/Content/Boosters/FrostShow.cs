/*
 * Builds the frost of the time freeze: a border, a snow trail, a dormant ice explosion, and an ice
 * sheet whose timeline runs until the thaw. Build puts the tree together and hands the ice's
 * player to AddPausing, which ties it and the particles to one shared channel. Raising that
 * channel therefore halts both kinds of motion together.
 */
using Vantrel.Content.Effects;
using Vantrel.Game.Boosters.Visuals;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.LevelScene;
using Vantrel.Game.Logic;

namespace Vantrel.Content.Boosters;

/// <summary>Frost round the screen, and a sheet of ice over the countdown. Both pause while the game is halted.</summary>
internal static class FrostShow
{
    public const string Address = "Skills/Frost";

    private const string HaltedAddress = "Channels/GameHalted";
    private const float Hit = FreezeTimeEffect.TrailDuration, Thaws = SkillSettings.FrostSeconds;

    /// <summary>
    /// Needs Register to have run, since that is what puts a channel under this address.
    /// </summary>
    public static BoolReactiveChannel Halted => Assets.Require<BoolReactiveChannel>(HaltedAddress);

    public static void Register()
    {
        Assets.Register(HaltedAddress, () => new BoolReactiveChannel());
        Assets.RegisterTemplate(Address, Build);
    }

    private static void Build(Node root)
    {
        root.Rect().Stretch();
        var border = root.Sheet("BaseCanvas", DrawPass.Overlays);
        border.Rect().Stretch();
        border.Add(new FrozenParticleSizeAdapt { BottomDistance = 0 });
        border.AddEffect("Effects/FrostBorder");

        // With a canvas of its own, the ice would lie over the dialogs.
        // Without one it is drawn in the effect's parent, just above the HUD.
        var top = root.Overlay("TopCanvas");
        var ice = AddIce(top);
        top.AddEffect("Effects/TrailsSnow").Scale = 140;
        top.Part("TrailEnd", 540, 137).AddEffect("Effects/IceExplosion", active: false);
        root.Add(new ComboFreezer { ComboFrozenChannel = LevelAssets.ComboFrozen });
        AddPausing(root, ice);
    }

    private static StatePlayer AddIce(Node top)
    {
        var ice = top.Image(new IceShape(), 540, 118, 404, 188).Named("Ice").Node;
        // From 8 on the ice gives warning of the thaw: two dips to 0.45, at 8.3 and 8.9, then a
        // fade from 9.2 to the end. These keys are joined to those of the landing below, so Hit +
        // 0.08 must come before 8, and Thaws after 9.2.
        var blinking = Curve.Smooth((8, 1), (8.3f, 0.45f), (8.6f, 1), (8.9f, 0.45f), (9.2f, 1), (Thaws, 0));
        return top.Add(StatePlayer.Once(new Timeline("Freeze", Thaws).On(ice)
            .Scale((Hit, 1.3f), (Hit + 0.2f, 1, Ease.OutBack))
            .Alpha([(Hit, 0), (Hit + 0.08f, 1), .. blinking.Keys])));
    }

    /// <summary>
    /// The ice is moved by a timeline and not by particles, so it needs a stop of its own: speed 0
    /// holds it where it is, and speed 1 lets it go on from there instead of starting again.
    /// </summary>
    private static void AddPausing(Node root, StatePlayer ice)
    {
        var particles = root.Add(new ParticleSystemController());
        var halted = root.Add(new BoolReactiveChannelListener { BoolReactiveChannel = Halted });
        halted.TrueEvent.Bind(particles.Pause);
        halted.TrueEvent.Bind(() => ice.Speed = 0);
        halted.FalseEvent.Bind(particles.Unpause);
        halted.FalseEvent.Bind(() => ice.Speed = 1);
    }
}
