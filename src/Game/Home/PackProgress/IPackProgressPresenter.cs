/*
 * Receives the player's place between two packs and turns it into what the bar shows.
 */
namespace Vantrel.Game.Home.PackProgress;

public interface IPackProgressPresenter
{
    void UpdateProgress(PackProgressResponse response);

    void UpdateNextLevel(int level);
}
