using R3;
using Vantrel.Game.Core.State;

namespace Vantrel.Game.Screens.HomePage;

/// <summary>An entrance of the home screen with a ring that shows progress. Nothing in the game uses it.</summary>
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

/// <summary>
/// Shows how full a chest is. While one is ready, a claim button and a count take the title's place. Nothing in the game uses it.
/// </summary>
public sealed class ChestEntrance : ProgressEntrance
{
    private readonly SerialSlot _binding = new();

    public required Text CountText { get; set; }

    public required Text TitleText { get; set; }

    public required Node ClaimButton { get; set; }

    public required Node CornerMark { get; set; }

    public void Bind(ChestPresentation chest) => _binding.Current = Disposable.Combine(
        chest.Count.Subscribe(ShowCount),
        chest.Progress.Subscribe(UpdateProgress));

    private void ShowCount(int count)
    {
        CountText.Value = count.ToString();
        ClaimButton.SetActive(count > 0);
        CornerMark.SetActive(count > 0);
        TitleText.Node.SetActive(count <= 0);
    }

    protected override void OnDisable() => _binding.Clear();
}
