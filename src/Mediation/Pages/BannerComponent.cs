/*
 * Drives the simulated banner's clicks and its detail page, and raises events for whoever placed
 * the banner. OnCreate wires the two buttons; a click then runs Clicked, a short wait and
 * DetailOpened, and the close button ends with DetailClosed.
 */
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Pages;

/// <summary>The simulated banner: a rectangle of a random colour, whose click opens a detail page.</summary>
public sealed class BannerComponent : Component
{
    private const float DetailOpeningSeconds = 0.5833333f;

    private static readonly Color[] _colors =
        [Color.Hex(0xFF0000), Color.Hex(0xFFEB04), Color.Hex(0x0000FF), Color.Hex(0x00FF00), Color.Hex(0x808080)];

    public event Action? Clicked;
    public event Action? DetailOpened;
    public event Action? DetailClosed;

    public required Image Image { get; init; }
    public required Button Button { get; init; }
    public required Node DetailPage { get; init; }
    public required Button DetailCloseButton { get; init; }

    protected override void OnCreate()
    {
        Image.Color = _colors[MediationRandom.Range(0, _colors.Length - 1)];
        // The click listener can't await, so the opening runs detached from it.
        Button.Clicked.AddListener(() => OpenDetail().Detach());
        DetailCloseButton.Clicked.AddListener(CloseDetail);
    }

    private async Task OpenDetail()
    {
        // The close button stays off until DetailOpened has been raised, so a tester can't cause
        // DetailClosed ahead of it.
        DetailCloseButton.Interactable = false;
        DetailPage.SetActive(true);
        Clicked?.Invoke();
        await Wait.RealSeconds(DetailOpeningSeconds, Token);
        DetailOpened?.Invoke();
        DetailCloseButton.Interactable = true;
    }

    private void CloseDetail()
    {
        DetailPage.SetActive(false);
        DetailClosed?.Invoke();
    }
}
