using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.Core.Audio;

/// <summary>Extra audio sources for a row of repeated sounds, in which each play needs a source of its own.</summary>
public sealed class AudioSourceObjectPool(Node hierarchyParent) : ComponentPool<AudioSource>(hierarchyParent)
{
    protected override AudioSource CreateInstance() => new Node(nameof(AudioSource), HierarchyParent).Add(new AudioSource());
}
