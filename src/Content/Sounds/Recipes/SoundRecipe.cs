using Vantrel.Content.Sounds.Synth;
using Vantrel.Game.Core.Audio;

namespace Vantrel.Content.Sounds.Recipes;

/// <summary>One sound effect: its name, its length in seconds, how loud it seems, and what it is made of.</summary>
public sealed record SoundRecipe(string Name, double Seconds, double Loudness, Func<Signal> Make)
{
    public const double Click = -28, Small = -24, Effect = -20, Reward = -17, Fanfare = -13;

    public AudioType Type { get; init; } = AudioType.SoundEffect;

    public float[] Cook() => Master.Effect(Make(), Seconds, Loudness);
}
