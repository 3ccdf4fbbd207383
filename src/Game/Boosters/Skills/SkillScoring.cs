using Vantrel.Game.Core.Messages;
using Vantrel.Game.Model.Components;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Skills;

/// <summary>Gives the stars and the combo step for a set that a skill has taken off the board.</summary>
internal static class SkillScoring
{
    public static void ScoreSet(this IGame game)
    {
        if (game.GetComponent<ICombo>() is not { } combo || game.GetComponent<IStars>() is not { } stars)
            return;
        stars.AddStars(combo.ComboCount.Value);
        combo.AddCombo();
        if (!game.IsVictory)
            new GameUI.AddStars(stars.Stars.Value, Vector3.Zero).Publish();
    }
}
