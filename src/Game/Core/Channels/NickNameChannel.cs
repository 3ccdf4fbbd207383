namespace Vantrel.Game.Core.Channels;

/// <summary>The player's name on its way from the name dialog to the settings screen and the profile.</summary>
public sealed class NickNameChannel : ReactiveChannel<string?>
{
    public Value<string?> NickName => ReactiveProperty;
}
