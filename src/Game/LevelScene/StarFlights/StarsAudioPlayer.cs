using Vantrel.Game.Core.Audio;

namespace Vantrel.Game.LevelScene.StarFlights;

/// <summary>The sound of a merge: the more stars it earns, the higher the note.</summary>
public sealed class StarsAudioPlayer : Component
{
    public void PlayStarsSoundEffect(int stars) => Sounder.PlayAudioGroup("Combos", stars - 1);
}
