/*
 * Turns the player's place between two packs into the bar's visibility, fill and label.
 */
namespace Vantrel.Game.Home.PackProgress;

public sealed class PackProgressPresenter(PackProgressPresentation presentation) : IPackProgressPresenter
{
    public void UpdateProgress(PackProgressResponse response)
    {
        var (level, last, next) = response;
        presentation.Visible.Value = next > 0;
        // Level 12 between packs at 9 and 14 gives (12 - 9 - 1) / 5 = 0.4; the cast prevents
        // integer division.
        presentation.Progress.Value = (float)(level - last - 1) / (next - last);
        UpdateNextLevel(next);
    }

    public void UpdateNextLevel(int level) => presentation.NextLevel.Value = $"Lv.{level}";
}
