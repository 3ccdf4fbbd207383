namespace Vantrel.Game.Core.Audio;

/// <summary>
/// A family of sounds that rise, as those of combos and stars do. Curves turn a number, such as the combo count, into a clip, a
/// pitch and the time between two plays.
/// </summary>
public sealed class AudioGroup
{
    private const float PitchPositions = 12;

    public required string Name { get; init; }

    public IReadOnlyList<SoundClip> AudioClips { get; init; } = [];

    public Curve IndexCurve { get; init; } = Curve.Linear(0, 1, 5, 5);

    public Curve IntervalCurve { get; init; } = Curve.Linear(0, 0.1f, 10, 0.05f);

    public Curve PitchCurve { get; init; } = Curve.Linear(0, 0.8f, PitchPositions, 2);

    public Curve PitchCurve2 { get; init; } = Curve.Linear(0, 1.5f, PitchPositions, 2);

    public float VolumeScale { get; init; } = AudioPreferences.DefaultVolumeScale;

    public SoundClip EvaluateAudioClip(float time) => AudioClips[(int)MathF.Round(IndexCurve.Evaluate(time))];

    public float EvaluatePitch(float time) => PitchCurve.Evaluate(time);

    /// <summary>
    /// The pitch of one play in a short row of plays. However few they are, they are spread over the whole of
    /// <see cref="PitchCurve2"/>.
    /// </summary>
    public float EvaluatePitch2(int index, int total) => PitchCurve2.Evaluate((float)index / total * PitchPositions);

    public float EvaluateInterval(float time) => IntervalCurve.Evaluate(time);
}
