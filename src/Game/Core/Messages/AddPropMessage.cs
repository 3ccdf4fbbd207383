namespace Vantrel.Game.Core.Messages;

/// <summary>Asks the scene's connector to add props to the profile. They come from "notEnough" or from a chest of that name.</summary>
public sealed record AddPropMessage(string PropsName, int Count, bool IsReward, string From) : UIMessage<AddPropMessage>;
