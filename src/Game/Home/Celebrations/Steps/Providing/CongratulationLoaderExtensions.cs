/*
 * Lets several callers ask for the same content: Load is called only while IsLoaded is false.
 */
namespace Vantrel.Game.Home.Celebrations.Steps.Providing;

public static class CongratulationLoaderExtensions
{
    public static void LoadIfNotLoaded(this ICongratulationLoader loader)
    {
        if (!loader.IsLoaded)
            loader.Load();
    }
}
