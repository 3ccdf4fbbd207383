using Vantrel.Game.Home.Entrances;
using Vantrel.Game.Screens.HomePage;

namespace Vantrel.Content.Views.Home.Entrances;

/// <summary>
/// Adds the components that lead from the two chests to the reward panel. They stay disabled: a chest's goods are granted at
/// the win, and the celebrations open the chest and fill its ring, so the panel would pay a second time.
/// </summary>
internal static class ChestEntrances
{
    public static void AddTo(HomeScreen home)
    {
        var stars = home.StarChest;
        var levels = home.LevelChest;
        stars.Node.Add(new StarChestEntranceController { ClaimButton = stars.ClaimButton, Enabled = false });
        stars.Node.Add(new StarChestEntrancePresenter { ChestEntrance = AddElement(stars), Enabled = false });
        levels.Node.Add(new LevelChestEntranceController { ClaimButton = levels.ClaimButton, Enabled = false });
        levels.Node.Add(new LevelChestEntrancePresenter { ChestEntrance = AddElement(levels), Enabled = false });
    }

    private static ChestEntrance AddElement(EntranceLook look) => look.Node.Add(new ChestEntrance
    {
        ProgressImage = look.Ring,
        TitleText = look.Title.Text,
        CountText = look.CornerMark.Text,
        CornerMark = look.CornerMark.Node,
        ClaimButton = look.ClaimButton.Node,
    });
}
