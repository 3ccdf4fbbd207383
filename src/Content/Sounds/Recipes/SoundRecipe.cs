using Vantrel.Content.Sounds.Synth;
using Vantrel.Game.Core.Audio;

namespace Vantrel.Content.Sounds.Recipes;

/// <summary>One sound effect: its name, its length in seconds, how loud it seems, and what it is made of.</summary>
public sealed record SoundRecipe(string Name, double Seconds, double Loudness, Func<Signal> Make)
{
    public const double Click = -33, Small = -29, Effect = -25, Reward = -22, Fanfare = -18;

    public AudioType Type { get; init; } = AudioType.SoundEffect;

    public float[] Cook() => Master.Effect(Make(), Seconds, Loudness);
}
