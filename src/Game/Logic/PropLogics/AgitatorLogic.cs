using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.PropLogics;

/// <summary>The agitator shuffles the box.</summary>
public sealed class AgitatorLogic(AsyncProps props) : GameLogic
{
    public const int FirstLevel = 15;

    protected override void Join(IGame game)
    {
        if (game.Level.Identifier >= FirstLevel)
            BindFunction(game);
    }

    private void BindFunction(IGame game)
    {
        var function = CreateFunction(game);
        game.AddDisposable(function);
        props.Bind(function);
    }

    private static Agitator CreateFunction(IGame game) => new(() => [.. game.Entities.Values]);
}
