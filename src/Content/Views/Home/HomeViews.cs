namespace Vantrel.Content.Views.Home;

/// <summary>The home screen and the dialogs that open over it.</summary>
public static class HomeViews
{
    public static void Register()
    {
        HomeScreen.Register();
        LevelStartDialog.Register();
        LivesDialog.Register();
        SettingsDialogs.Register();
        HatViews.Register();
    }
}
