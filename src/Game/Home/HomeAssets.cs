using Vantrel.Game.Core.Channels;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home;

/// <summary>The settings assets of the home scene, by address.</summary>
public static class HomeAssets
{
    public const string IsSceneLeavingAddress = "Shared/IsSceneLeaving";
    public const string BonusRewardsCommandAddress = "Commands/BonusRewards";
    public const string HatDoneAddress = "Events/HatDone";

    /// <summary>True from the press of play until the next home scene is made.</summary>
    public static BoolVariable IsSceneLeaving => Assets.Require<BoolVariable>(IsSceneLeavingAddress);

    public static ScriptableCommand BonusRewardsCommand => Assets.Require<ScriptableCommand>(BonusRewardsCommandAddress);

    /// <summary>Raised when the player closes the instructions that the hat's celebration has opened.</summary>
    public static ScriptableEvent HatDone => Assets.Require<ScriptableEvent>(HatDoneAddress);
}
