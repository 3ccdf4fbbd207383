using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Screens.HomePage;

namespace Vantrel.Game.Home.Entrances;

/// <summary>Shows a saved chest on its entrance whenever it is enabled.</summary>
public abstract class ChestEntrancePresenter(Func<Player, Chest> savedChest, ChestPresentation presentation) : Component
{
    public required ChestEntrance ChestEntrance { get; set; }

    protected override void OnEnable()
    {
        var chest = savedChest(Director.Instance.Store.Player);
        presentation.SetCount(chest.CanUnlockCount);
        presentation.SetProgress(chest.OverflowValue, chest.UnlockRequired);
        ChestEntrance.Bind(presentation);
    }
}

public sealed class StarChestEntrancePresenter() : ChestEntrancePresenter(player => player.StarChestProgress, ReactStore.Store.Instance.Player.StarChest);

public sealed class LevelChestEntrancePresenter() : ChestEntrancePresenter(player => player.LevelChest, ReactStore.Store.Instance.Player.LevelChest);
