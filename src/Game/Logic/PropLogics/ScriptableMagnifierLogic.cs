using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Registers;

namespace Vantrel.Game.Logic.PropLogics;

/// <summary>The magnifier needs its scene's prop, so settings cannot make its logic.</summary>
public sealed class ScriptableMagnifierLogic : ScriptableLogic
{
    public override ILogic CreateLogic() => throw new NotImplementedException("The level's connector makes the magnifier's logic.");
}
