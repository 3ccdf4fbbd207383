namespace Vantrel.Game.Core.Audio;

/// <summary>The table of all sounds and sound groups.</summary>
[AddressablePath(Address)]
public sealed class AudioData : SettingsAsset
{
    public const string Address = "Data/AudioData";

    private Dictionary<string, AudioReference?> _audioDict = [];
    private Dictionary<string, AudioGroup?> _audioGroupDict = [];

    public IReadOnlyList<AudioReference> AudioReferences { get; set; } = [];

    public IReadOnlyList<AudioGroup> AudioGroups { get; set; } = [];

    protected override void OnEnable()
    {
        Logger.Log("Init {AudioData}");
        _audioDict = AudioReferences
            .Where(entry => entry.Index)
            .ToDictionary(entry => entry.AudioClip.Name, AudioReference? (entry) => entry);
        _audioGroupDict = [];
    }

    public AudioReference? Query(string name) => Find(_audioDict, AudioReferences, name, static entry => entry.AudioClip.Name);

    public AudioGroup? QueryAudioGroup(string name) => Find(_audioGroupDict, AudioGroups, name, static group => group.Name);

    private static T? Find<T>(Dictionary<string, T?> index, IReadOnlyList<T> entries, string name, Func<T, string> nameOf) where T : class
    {
        if (!index.TryGetValue(name, out var found))
            index[name] = found = entries.FirstOrDefault(entry => nameOf(entry) == name);
        return found;
    }
}

/// <summary>The kinds of audio, each with a switch and a volume of its own.</summary>
public enum AudioType
{
    BackGroundMusic = SoundType.BackGroundMusic,
    BackGroundSound = SoundType.BackGroundSound,
    MusicEffect = SoundType.MusicEffect,
    SoundEffect = SoundType.SoundEffect,
}

/// <summary>An entry of the audio table, named after its clip.</summary>
public sealed record AudioReference(SoundClip AudioClip, AudioType AudioType, float VolumeScale = AudioPreferences.DefaultVolumeScale)
{
    /// <summary>Whether the entry is indexed when the table is loaded, rather than at its first use.</summary>
    public bool Index { get; init; }

    public static AudioReference Create(SoundClip clip, AudioType type, float volumeScale) => new(clip, type, volumeScale);
}
