using Vantrel.Game.Core.Routing;

namespace Vantrel.Content.Views.Home;

/// <summary>Fades a panel out while another dialog lies over its view, so that no cut-off title shows behind that dialog.</summary>
internal sealed class GivingWay(View view, Group panel) : Component
{
    private const float FadeSeconds = 0.15f;

    protected override void OnUpdate() =>
        panel.Alpha = Numbers.Clamp01(panel.Alpha + (view.IsPaused ? -1 : 1) * Clock.UnscaledDelta / FadeSeconds);
}
