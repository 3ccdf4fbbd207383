using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Debugging.Ball;

/// <summary>A panel of the debug ball. No router opens it.</summary>
public abstract class InputPanel : PanelView
{
    public required TextInput LevelInputField { get; set; }

    public void Show() => OnRouteEnterAsync().Detach();

    public void Hide() => OnRouteLeaveAsync().Detach();

    [Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, Hide);

    /// <summary>0 for a text that is no whole number.</summary>
    protected static int NumberIn(TextInput field) => int.TryParse(field.Value, out var number) ? number : 0;
}
