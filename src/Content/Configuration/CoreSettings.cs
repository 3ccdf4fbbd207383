/*
 * Registers the assets that the rest of the content reaches through CoreAssets, Sounder and a few
 * addresses of its own. Register goes through them by group: anchors, channels, storages,
 * vibration, word filter and audio. Most entries are factories for plain objects, while the audio
 * service is a template, because its sources need nodes to sit on. Objects that belong to a single
 * owner are adopted inside its factory and get no address.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Session;

namespace Vantrel.Content.Configuration;

/// <summary>The settings assets that outlive scenes: anchors, shared channels, vibration, the word filter and the audio service.</summary>
public static class CoreSettings
{
    public const string VibrationPreference = "Vibration/Preference";
    public const string WaveformVibration = "Vibration/Waveform";

    public static void Register()
    {
        RegisterAnchors();
        RegisterChannels();
        RegisterStorages();
        RegisterVibration();
        Assets.Register(CoreAssets.ForbiddenWordsAddress, ForbiddenWords);
        Assets.RegisterTemplate(Sounder.Address, BuildSounder);
    }

    private static void RegisterAnchors()
    {
        // An anchor is registered without a value and can still be empty when it is read, which is
        // why SaucerShow.Build has a fallback for the main camera.
        Assets.Register(CoreAssets.MainCameraAddress, () => new CameraAnchor());
        Assets.Register(CoreAssets.UICameraAddress, () => new CameraAnchor());
        Assets.Register(CoreAssets.ComboProgressAddress, () => new TransformAnchor());
        Assets.Register(CoreAssets.ExtraSlotTrailEndAddress, () => new TransformAnchor());
    }

    private static void RegisterChannels()
    {
        Assets.Register(CoreAssets.ServiceProviderAddress, () => new ScriptableServiceProvider());
        Assets.Register(CoreAssets.BoosterMixinAddress, () => new BoosterMixin());
        Assets.Register(CoreAssets.LevelLayerActiveAddress, () => new BoolVariable());
        Assets.Register(CoreAssets.NickNameAddress, () => new NickNameChannel());
        Assets.Register(CoreAssets.RaceProgressAddress, () => new RaceProgressChannel());
        // The two inner channels can be reached through this one object, so its users share the
        // same pair.
        Assets.Register(CoreAssets.MagicRaceAddress, () => new MagicRaceChannel
        {
            ActiveChannel = Assets.Adopt(new ActiveChannel()),
            CountdownChannel = Assets.Adopt(new CountdownChannel()),
        });
    }

    private static void RegisterStorages()
    {
        // Storage keys have to differ from each other and stay as they are, since a value saved
        // under an old key would no longer be found.
        Assets.Register(LevelLayerGroupStorage.Address, () => new LevelLayerGroupStorage { StorageKey = "Storage_LevelLayerGroup" });
        Assets.Register(CoreAssets.AdBreakActiveTaskAddress, () => new RemoteConfigActiveTask
        {
            Condition = Assets.Adopt(new BoolReactiveChannel()),
            Storage = Assets.Adopt(new RemoteConfigActiveStorage { StorageKey = "Storage_AdBreakActive" }),
        });
    }

    private static void RegisterVibration()
    {
        Assets.Register(CoreAssets.VibratorAddress, () => new ScriptableVibrator());
        Assets.Register(CoreAssets.VibrationSwitchAddress, () => new BoolReactiveChannel { InitialValue = true });
        // Read as Android reads a waveform, this waits 0 ms, vibrates for 40 ms, and does not
        // repeat because of the -1.
        Assets.Register(WaveformVibration, () => new WaveformVibrationChannel { Pattern = [0, 40], Repeat = -1 });
        // The preference works on the switch registered above, so that entry must exist when this
        // factory runs. Its default of true matches the switch's initial value; if they differed,
        // the switch would start in a state that the preference contradicts.
        Assets.Register(VibrationPreference, () => new ScriptablePreference
        {
            PreferencesKey = UIPreferences.VibratorKey,
            DefaultValue = true,
            EnableChannel = CoreAssets.VibrationSwitch,
        });
    }

    private static ForbiddenWordsValidator ForbiddenWords() => new()
    {
        ForbiddenWordsAssets =
        [
            new ForbiddenWordsAsset
            {
                // These are regular expressions of three kinds. The plain words have no bounds and
                // also match inside longer words. The bracketed group needs a character outside
                // a-z, or the end of the text, on both sides, so "class" passes. The last one
                // covers the whole name: "admin_01" is caught and "administrator" is not.
                Patterns =
                [
                    "fuck", "shit", "bitch", "whore", "slut", "porn", "asshole", "bastard", "nigg", "fagg",
                    "(^|[^a-z])(ass|sex|dick|cock|cunt|rape|nazi)([^a-z]|$)", "^(admin|moderator|support)[0-9_]*$",
                ],
            },
        ],
    };

    /// <summary>
    /// Gives each audio type its own source on its own child node, so that playing or stopping one
    /// type need not disturb another.
    /// </summary>
    private static void BuildSounder(Node root)
    {
        // The node is named after the type, and looping is switched on for background music alone;
        // background sound plays through once unless Loop is changed later.
        AudioSource Source(AudioType type) =>
            new Node(type.ToString(), root).Add(new AudioSource { AudioType = type, Loop = type == AudioType.BackGroundMusic });

        root.Add(new Sounder
        {
            BackGroundMusic = Source(AudioType.BackGroundMusic),
            BackGroundSound = Source(AudioType.BackGroundSound),
            MusicEffect = Source(AudioType.MusicEffect),
            SoundEffect = Source(AudioType.SoundEffect),
        });
    }
}
