using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Commands;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.PropLogics;

/// <summary>Gives a prop its function for each game, from the level on which the prop is unlocked.</summary>
public abstract class PropLogic(NormalProps props, int firstLevel) : GameLogic
{
    protected sealed override void Join(IGame game)
    {
        if (game.Level.Identifier >= firstLevel)
            BindFunction(game);
    }

    private void BindFunction(IGame game)
    {
        var function = CreateFunction(game);
        game.AddDisposable(function);
        props.Bind(function);
    }

    protected abstract IFunction CreateFunction(IGame game);
}
