using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Screens.Chests;

/// <summary>The wrapped pack, which a tap opens. Nothing in the game uses it.</summary>
public sealed class PackUnlock : PanelView
{
    private const float OpeningSeconds = 0.6f;

    public required TimelinePlayer OpenEffect { get; set; }

    [Audio("Boo")]
    public void OnPackClick() => Aspect.Run(this, () => OpenAsync().Detach());

    private async Task OpenAsync()
    {
        DisableInteract();
        OpenEffect.Play();
        await Wait.Seconds(OpeningSeconds, Token);
        Router.Replace(("/NewPack", Route.Query));
    }
}
