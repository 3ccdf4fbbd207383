namespace Vantrel.Game.Home.Transitions;

public interface ITransitionGateway
{
    SceneTransition GetSceneTransition();

    /// <summary>The scenes after which the cover is open at once.</summary>
    IReadOnlyList<SceneTransition.Scene> GetNeedSkipEnterScenes();
}
