namespace Vantrel.Game.Home.Transitions;

/// <summary>The names of the active scene and of the one before it.</summary>
public sealed record SceneTransition(string CurrentScene, string? PreviousScene)
{
    public bool NeedSkipEnter(IEnumerable<Scene> needSkipScenes) => needSkipScenes.Any(scene => scene.Name == PreviousScene);

    public readonly record struct Scene(string Name)
    {
        public static implicit operator Scene(string name) => new(name);
    }
}
