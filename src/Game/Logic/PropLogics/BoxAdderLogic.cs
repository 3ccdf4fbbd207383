using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.PropLogics;

/// <summary>The extra slot can be used in every level. Whoever listens to its command grows the slot bar.</summary>
public sealed class BoxAdderLogic(NormalProps props) : GameLogic
{
    protected override void Join(IGame game) => BindFunction();

    private void BindFunction() => props.Bind(CreateFunction());

    private static BoxAdderFunction CreateFunction() => new();
}
