using Vantrel.Game.Core.Audio;

namespace Vantrel.Content.Sounds;

/// <summary>Tells the audio service how each clip plays, and lets timelines ask it for one.</summary>
public static class AudioTable
{
    private const float MusicVolume = 0.4f;
    private const float StarInterval = 0.133333f;

    private static readonly float[] _majorScale = [1, 1.122f, 1.26f, 1.335f, 1.498f, 1.682f, 1.888f, 2];

    public static AudioData Create() => new()
    {
        AudioReferences =
        [
            .. SoundCatalog.Effects.Select(effect => new AudioReference(SoundCatalog.Clip(effect.Name), effect.Type) { Index = true }),
            .. SoundCatalog.Music.Select(song =>
                new AudioReference(SoundCatalog.Clip(song.Name), AudioType.BackGroundMusic, MusicVolume) { Index = true }),
        ],
        AudioGroups =
        [
            new()
            {
                Name = "Combos",
                AudioClips = [SoundCatalog.Clip("Combo")],
                IndexCurve = Curve.Constant(0),

                // Good players often merge more than eight times in a row.
                PitchCurve = Scale([.. _majorScale, .. _majorScale[1..5].Select(pitch => 2 * pitch)]),
            },
            new()
            {
                Name = "TimeStar",
                AudioClips = [SoundCatalog.Clip("TimeStar")],
                IndexCurve = Curve.Constant(0),
                PitchCurve = Scale([.. _majorScale[..^1].Select(pitch => pitch / 2), .. _majorScale]),
                IntervalCurve = Curve.Constant(StarInterval),
            },
        ],
    };

    /// <summary>The steps of the major scale, spread evenly from 0 on.</summary>
    public static Curve MajorScale(float interval) => Scale(_majorScale, interval);

    private static Curve Scale(float[] pitches, float interval = 1) =>
        new(pitches.Select((pitch, step) => new CurveKey(step * interval, pitch)));

    /// <summary>Plays a sound at a time of the timeline. It obeys the player's sound switch, like any other sound of the game.</summary>
    public static Timeline Sound(this Timeline timeline, float time, string name) => timeline.Call(time, () => Sounder.Play(name));
}
