using Vantrel.Game.Core;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Playing;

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

/// <summary>The agitator shuffles the box.</summary>
public sealed class AgitatorLogic(AsyncProps props) : PropLogic(props, UnlockLevels.Agitator)
{
    protected override Agitator CreateFunction(IGame game) => new(() => [.. game.Entities.Values]);
}

/// <summary>The extra slot can be used in every level. Its function does nothing: the listener of its command grows the bar.</summary>
public sealed class BoxAdderLogic(NormalProps props) : GameLogic
{
    protected override void Join(IGame game) => BindFunction();

    private void BindFunction() => props.Bind(CreateFunction());

    private static BoxAdderFunction CreateFunction() => new();
}

public sealed class BoxAdderFunction : Function
{
    protected override void Run() { }
}
