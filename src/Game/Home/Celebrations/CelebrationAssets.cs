using Vantrel.Game.Home.Flows;
using Vantrel.Game.Screens.PackItems;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>The channels and data through which the celebrations and the screens that they open find each other.</summary>
public static class CelebrationAssets
{
    public const string RaceDoneAddress = "Events/RaceDone";
    public const string PackTapToOpenAddress = "Events/PackTapToOpen";
    public const string PackTapToContinueAddress = "Events/PackTapToContinue";
    public const string StarChestUpdatedAddress = "Events/StarChestUpdated";
    public const string LevelChestUpdatedAddress = "Events/LevelChestUpdated";
    public const string PackItemsAddress = "Channels/PackItems";

    /// <summary>Raised by both race panels when the player is done with them.</summary>
    public static ScriptableEvent RaceDone => Assets.Require<ScriptableEvent>(RaceDoneAddress);

    public static ScriptableEvent PackTapToOpen => Assets.Require<ScriptableEvent>(PackTapToOpenAddress);

    public static ScriptableEvent PackTapToContinue => Assets.Require<ScriptableEvent>(PackTapToContinueAddress);

    public static ScriptableEvent StarChestUpdated => Assets.Require<ScriptableEvent>(StarChestUpdatedAddress);

    public static ScriptableEvent LevelChestUpdated => Assets.Require<ScriptableEvent>(LevelChestUpdatedAddress);

    public static PackItemChannel PackItems => Assets.Require<PackItemChannel>(PackItemsAddress);
}
