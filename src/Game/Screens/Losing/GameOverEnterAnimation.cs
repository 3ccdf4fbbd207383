using Vantrel.Game.Screens.Leaving;

namespace Vantrel.Game.Screens.Losing;

/// <summary>The storm's entrance, after which the ad button begins to shake.</summary>
public sealed class GameOverEnterAnimation : QuitConfirmEnterAnimation
{
    public required TimelinePlayer PlayableDirector { get; set; }

    public override Sequence Create() => base.Create().AppendCallback(PlayableDirector.Play);
}
