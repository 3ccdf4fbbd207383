/*
 * Holds the values an entrance shows; the presenter sets them and then calls Update.
 */
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.ChestEntrances;

public sealed class CollectChestPresentation : ObservablePresentation<CollectChestPresentation>
{
    public string Count { get; set; } = "";

    public float Progress { get; set; }

    public bool IsReady { get; set; }

    /// <summary>
    /// Derived from IsReady, like the flags below, so none of them can disagree with it.
    /// </summary>
    public bool ShowCount => IsReady;

    public bool ShowClaim => IsReady;

    public bool ShowTitle => !IsReady;

    public bool EnableIdle => IsReady;

    protected override CollectChestPresentation Presentation => this;
}
