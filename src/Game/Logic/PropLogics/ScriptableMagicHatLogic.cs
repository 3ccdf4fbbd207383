using Vantrel.Game.Logic.Phases;

namespace Vantrel.Game.Logic.PropLogics;

/// <summary>The wizard hat needs its scene's camera, so settings cannot make its logic.</summary>
public sealed class ScriptableMagicHatLogic : ScriptableLogic
{
    public override ILogic CreateLogic() => throw new NotImplementedException("The level's connector makes the wizard hat's logic.");
}
