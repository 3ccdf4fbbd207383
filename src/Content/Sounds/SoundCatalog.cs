using Vantrel.Content.Sounds.Recipes;
using Vantrel.Content.Sounds.Score;
using Vantrel.Content.Sounds.Synth;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;
using Vantrel.Game.Core.Audio;

namespace Vantrel.Content.Sounds;

/// <summary>All sounds and both pieces of music, as clips under "Sounds/" and their name.</summary>
public static class SoundCatalog
{
    public const string Folder = "Sounds/";

    public static IReadOnlyList<SoundRecipe> Effects { get; } = [.. LevelSounds.All, .. BoosterSounds.All, .. HomeSounds.All];

    public static IReadOnlyList<Song> Music { get; } = [MusicHome.Song, MusicLevel.Song];

    public static void Register()
    {
        foreach (var effect in Effects)
            Register(effect.Name, effect.Seconds, effect.Cook);
        foreach (var song in Music)
            Register(song.Name, song.Seconds, song.Mix);
        Assets.Register(AudioData.Address, AudioTable.Create);
        Startup.Add(Phase.AfterSceneLoad, PrepareAll);
    }

    public static SoundClip Clip(string name) => Assets.Require<SoundClip>(Folder + name);

    private static void Register(string name, double seconds, Func<float[]> compute) => Assets.Register(Folder + name, () =>
    {
        var cache = new SoundCache(Path.Combine(Host.Current.CacheDirectory, "Sounds"));
        return new SoundClip(name, (float)seconds, () => cache.Get(name, () => Master.ToSixteenBits(compute())));
    });

    /// <summary>
    /// With a real sound device, this has workers compute all clips behind the loading screen, and of the songs first the one that will
    /// be heard first. A silent device computes none.
    /// </summary>
    private static void PrepareAll()
    {
        var meetsTutorial = D.Resolve<IPrivacy>()?.PrivacyIsProcessed() == false;
        var first = meetsTutorial ? MusicLevel.Song : MusicHome.Song;
        var songs = Music.Except([first]).Prepend(first);
        foreach (var name in Effects.Select(effect => effect.Name).Concat(songs.Select(song => song.Name)))
            Mixer.Prepare(Clip(name));
    }
}
