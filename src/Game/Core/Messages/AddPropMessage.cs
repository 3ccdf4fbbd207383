namespace Vantrel.Game.Core.Messages;

/// <summary>
/// Asks the scene's connector to add props to the profile. <paramref name="From"/> is the name of the chest that held them, or
/// "notEnough" for the dialog that offers a prop which has run out.
/// </summary>
public sealed record AddPropMessage(string PropsName, int Count, bool IsReward, string From) : UIMessage<AddPropMessage>;
