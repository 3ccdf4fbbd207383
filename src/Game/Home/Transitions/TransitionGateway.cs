/*
 * Listens for scene changes from construction until disposal and keeps only the latest pair of
 * names.
 */
using Vantrel.Game.Core;

namespace Vantrel.Game.Home.Transitions;

/// <summary>Follows the changes of scene for the whole run.</summary>
public sealed class TransitionGateway : ITransitionGateway, IDisposable
{
    private readonly IDisposable _subscription;
    private SceneTransition _transition = new(Scenes.Active.Name, null);

    /// <summary>
    /// When no previous name is given, the scene held as current takes its place: holding A, a
    /// change (null, B) yields B after A.
    /// </summary>
    public TransitionGateway() =>
        _subscription = Scenes.Changed.AddListener((previous, current) => _transition = new(current, previous ?? _transition.CurrentScene));

    public SceneTransition GetSceneTransition() => _transition;

    public IReadOnlyList<SceneTransition.Scene> GetNeedSkipEnterScenes() => [Assets.NameOf(SceneKeys.Loading)];

    public void Dispose() => _subscription.Dispose();
}
