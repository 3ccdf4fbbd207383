using Vantrel.Game.Core.Aspects;

namespace Vantrel.Game.Core.Audio;

/// <summary>Plays a named sound when the handler starts. The handler runs its body through <see cref="Aspect"/>.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AudioAttribute(string audioName) : Attribute, IMethodEnterAspect
{
    public string AudioName { get; } = audioName;

    public void OnMethodEnter(MethodEnterArguments arguments) => Sounder.Play(AudioName);
}
