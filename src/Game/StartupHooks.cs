namespace Vantrel.Game;

/// <summary>The one table of what runs while the host starts.</summary>
public static class StartupHooks
{
    public const string FirstScene = "Scenes/Start";

    public static void Register()
    {
    }
}
