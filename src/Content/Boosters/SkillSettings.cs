/*
 * Registers the settings of the skills under addresses made from their type names, and Get finds
 * them again by type alone. The entries are factories that fetch one another through Get, so
 * lightning and fire can both bind their hit to the registered camera shake. Models and effects
 * are named by address, which ties this code to the templates that SkillModels and the other shows
 * register.
 */
using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Boosters.Visuals;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using static Vantrel.Content.Boosters.ShowParts;

namespace Vantrel.Content.Boosters;

/// <summary>
/// The effects of the magic tiles' skills: their objects, times and sounds.
/// Each is registered under the name of its type.
/// </summary>
public static class SkillSettings
{
    public const float BroomLength = 1.6f;
    public const float FrostSeconds = 10;

    public static T Get<T>() where T : SettingsAsset => Assets.Require<T>(AddressOf<T>());

    public static void Register()
    {
        Add(() => new VisualEffectMessageBroker());
        Add(() => new MagicTileEffectMessagePublisher { MessageBroker = Get<VisualEffectMessageBroker>() });
        Add(() => new CameraShakeEffect { CameraAnchor = CoreAssets.MainCamera, Duration = 0.25f, Strength = 0.1f });
        // LightningEffect is registered on the next line, so this factory must not run before
        // Register has got that far.
        Add(() => new MagicTileEffects { LightningEffect = Get<LightningEffect>() });
        Add(() => Lightning().With(effect => effect.OnHit.Bind(Get<CameraShakeEffect>().Display)));
        Add(() => Fire().With(effect => effect.OnHit.Bind(Get<CameraShakeEffect>().Display)));
        // Control and variant are two separate instances with equal values. They are made inside
        // this entry and have no address, so Get<FreezeTimeEffect>() does not reach them.
        Add(() => new FreezeTimeEffectLoading
        {
            FreezeTimeEffectControl = Frost(),
            FreezeTimeEffectVariant = Frost(),
            ReactiveChannel = Assets.Adopt(new BoolReactiveChannel()),
        });
        Add(() => new WindUpEffect
        {
            EffectAsset = SkillModels.WhirlwindAddress,
            Center = new(0, 2, 3.6f),
            WindAudioReference = Sound("Wind"),
        });
        Add(Broom);
        Add(() => new BoxAdderEffect
        {
            EffectAsset = BarSkills.CometAddress,
            Duration = 0.6f,
            TrailsAudioReference = Sound("Shimmer"),
            AdderAudioReference = Sound("SlotOpen"),
        });
    }

    /// <summary>
    /// T comes from the factory's return type, not from the method's name: Add(Broom) registers
    /// under "SkillSettings/BoxCleanerEffect". A factory declared to return a base type would land
    /// under the base type's name.
    /// </summary>
    private static void Add<T>(Func<T> create) where T : SettingsAsset => Assets.Register(AddressOf<T>(), create);

    /// <summary>
    /// The name leaves out the namespace, so two settings types with the same short name would
    /// collide.
    /// </summary>
    private static string AddressOf<T>() => $"SkillSettings/{typeof(T).Name}";

    /// <summary>
    /// Hands back the same instance after wiring it, which lets a factory stay a single expression
    /// and keep its exact type for Add.
    /// </summary>
    private static T With<T>(this T effect, Action<T> wire) where T : ScriptableEffect
    {
        wire(effect);
        return effect;
    }

    private static LightningEffect Lightning() => new()
    {
        StartParticleAsset = SkillModels.BoltStartAddress,
        LineParticleAsset = SkillModels.BoltAddress,
        EndParticleAsset = "Effects/BoltEnd",
        Duration = 1.2f,
        LightningAudioReference = Sound("Thunder"),
    };

    private static FireEffect Fire() => new()
    {
        FireAsset = SkillModels.FireballAddress,
        ExplosionAsset = "Effects/FireBurst",
        FireStartHeight = 13,
        FireBallBurningAudioReference = Sound("FireBurn"),
        FireBallFallingAudioReference = Sound("FireFall"),
        ExplosionAudioReference = Sound("FireBoom"),
    };

    private static FreezeTimeEffect Frost() => Assets.Adopt(new FreezeTimeEffect
    {
        EffectAsset = FrostShow.Address,
        Duration = FrostSeconds,
        TrailsAudioReference = Sound("Shimmer"),
        HitAudioReference = Sound("IceHit"),
    });

    /// <summary>
    /// The delay of the trail's sound is taken from the sweep time in the effect's logic, so the
    /// swish follows if that time changes.
    /// </summary>
    private static BoxCleanerEffect Broom() => new()
    {
        EffectAsset = BarSkills.BroomAddress,
        EffectLength = BroomLength,
        TrailsAudioDelay = BoxCleanerEffectLogic.SweepTime,
        AppearAudioReference = Sound("BroomIn"),
        TrailsAudioReference = Sound("Swish"),
    };
}
