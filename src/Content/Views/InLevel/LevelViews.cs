namespace Vantrel.Content.Views.InLevel;

/// <summary>The screens of the level scene and of the tutorial.</summary>
public static class LevelViews
{
    public static void Register()
    {
        LevelScreen.Register();
        LeavingDialogs.Register();
        PropsDialog.Register();
        ReviveScreens.Register();
        VictoryScreen.Register();
        ChestScreens.Register();
        LevelClearDialog.Register();
        PackScreens.Register();
    }
}
