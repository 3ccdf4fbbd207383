/*
 * Gives the agitator a function that lists the game's entities anew on each call, instead of a
 * list fixed at joining.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.PropLogics;

/// <summary>The agitator shuffles the box.</summary>
public sealed class AgitatorLogic(AsyncProps props) : PropLogic(props, UnlockLevels.Agitator)
{
    protected override Agitator CreateFunction(IGame game) => new(() => [.. game.Entities.Values]);
}
