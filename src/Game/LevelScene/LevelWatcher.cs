/*
 * Copies the player's main level into the channel whenever the watch reports it, over a
 * subscription that is handed to the base class.
 */
using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Session;

namespace Vantrel.Game.LevelScene;

/// <summary>Keeps a channel at the profile's main level.</summary>
public sealed class LevelWatcher : Controller
{
    public required IntReactiveChannel IntReactiveChannel { get; set; }

    protected override IDisposable AddHandler()
    {
        var player = Director.Instance.Store.Player;
        return Frames.Watch(() => player.MainGameLevel).Subscribe(level => IntReactiveChannel.Value = level);
    }
}
