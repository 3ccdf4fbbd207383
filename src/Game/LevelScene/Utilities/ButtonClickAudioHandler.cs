using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.LevelScene.Utilities;

/// <summary>Plays the click sound for every raise of an event. Nothing in the game uses it.</summary>
public sealed class ButtonClickAudioHandler(GameEvent context) : OrrinEventHandler(context)
{
    protected override void OnEventRaise() => Sounder.Play("Boo");
}
