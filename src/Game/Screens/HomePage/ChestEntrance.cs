using R3;
using Vantrel.Game.Core.State;

namespace Vantrel.Game.Screens.HomePage;

/// <summary>Shows how full a chest is. While one is ready, a claim button and a count take the title's place.</summary>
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
