using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.Core.Audio;

/// <summary>The extra sound-effect sources of repeated plays.</summary>
public sealed class AudioSourceObjectPool(Node hierarchyParent) : ComponentPool<AudioSource>(hierarchyParent)
{
    protected override AudioSource CreateInstance() => new Node(nameof(AudioSource), HierarchyParent).Add(new AudioSource());
}
