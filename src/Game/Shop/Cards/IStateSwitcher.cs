using Vantrel.Game.Core.Widgets;

namespace Vantrel.Game.Shop.Cards;

/// <summary>A card whose list chooses its colour.</summary>
public interface IStateSwitcher
{
    void SetState(StateImage.State state);
}
