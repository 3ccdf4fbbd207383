using Vantrel.Game.Core;

namespace Vantrel.Content.Stages;

// INTERIM: empty scenes for loading to end in. Delete this file, and its line in ContentCatalog, once the home and tutorial scenes exist.
public static class InterimScenes
{
    public static void Register()
    {
        foreach (var scene in (string[])[SceneKeys.Home, SceneKeys.GuideGame])
        {
            if (!Scenes.Exists(scene))
                Scenes.Register(scene, root => Assets.Instantiate("Background/Home", root.RootCanvas().Node));
        }
    }
}
