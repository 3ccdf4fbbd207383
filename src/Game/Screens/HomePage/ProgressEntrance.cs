namespace Vantrel.Game.Screens.HomePage;

/// <summary>An entrance of the home screen with a ring that shows progress.</summary>
public class ProgressEntrance : Component
{
    public required Image ProgressImage { get; set; }

    /// <summary>The fill amounts that stand for no progress and for all of it.</summary>
    public Vector2 FillRange { get; set; } = new(0, 1);

    public void UpdateProgress(float progress)
    {
        RemapProgress(ref progress);
        ProgressImage.FillAmount = progress;
    }

    protected void RemapProgress(ref float progress) => progress = Numbers.Lerp(FillRange.X, FillRange.Y, progress);
}

/// <summary>Marks a node as a screen's clock; it does nothing itself.</summary>
public sealed class GameTimer : Component;
