/*
 * Pairs one fixed path with a query built from the hat's level and the caller's origin, so
 * Location(2, FromEntrance) carries MagicHatFrom=Entrance and Level=2.
 */
using Vantrel.Game.Core.Routing;

namespace Vantrel.Game.Screens.Hats;

/// <summary>The way to the wizard hat's instructions.</summary>
public static class WizardHatRoute
{
    public const string Path = "/Instructions/WizardHat1";
    public const string LevelKey = "Level";
    public const string FromKey = "MagicHatFrom";
    public const string FromEntrance = "Entrance";
    public const string FromCongratulation = "Congratulation";

    public static RouteLocation Location(int hatLevel, string from) => (Path, Router.CreateQuery((FromKey, from), (LevelKey, hatLevel)));
}
