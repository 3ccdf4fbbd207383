using Vantrel.Game.Core;
using Vantrel.Game.Session;

namespace Vantrel.Game.Debugging.Viewers;

/// <summary>The buttons that lead from one debug scene to the other.</summary>
public sealed class DebugSceneManager : Component
{
    public void OnModelDebugClick() => Director.Instance.CutScene(SceneKeys.DebugModel);

    public void OnNewPackDebugClick() => Director.Instance.CutScene(SceneKeys.DebugNewPack);
}
