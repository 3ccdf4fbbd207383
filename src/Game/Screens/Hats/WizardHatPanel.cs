using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Screens.Hats;

/// <summary>
/// What both forms of the hat's instructions share: they mark the hat level that their query names,
/// and tell a waiting celebration when they close.
/// </summary>
public abstract class WizardHatPanel : PanelView
{
    public GameEvent ProgressCompleteEvent { get; } = new();

    public bool FromCongratulation { get; private set; }

    /// <summary>A level beyond the list takes its last entry.</summary>
    public static int LevelToIndex<T>(int level, IReadOnlyList<T> list) => Math.Min(Math.Max(0, level - 1), list.Count - 1);

    protected override void OnMock()
    {
        Route = WizardHatRoute.Location(1, WizardHatRoute.FromEntrance);
        OnRouteEnterAsync().Detach();
    }

    protected override void OnEnterQuery()
    {
        FromCongratulation = Route.Query[WizardHatRoute.FromKey] == WizardHatRoute.FromCongratulation;
        if (!Route.Query.TryGetInt(WizardHatRoute.LevelKey, out var level))
            return;

        if (level > 0)
            SelectLevel(level);
        else
            SetDefaultStyle();
    }

    protected abstract void SelectLevel(int level);

    protected virtual void SetDefaultStyle() { }

    [Audio("Boo")]
    public void OnOkClick() => Aspect.Run(this, () =>
    {
        Router.Back();
        if (FromCongratulation)
            ProgressCompleteEvent.Invoke();
    });
}
