using Vantrel.Game.Screens.PackItems;
using Vantrel.Game.Session;

namespace Vantrel.Game.Screens.Chests;

/// <summary>Stands the items of the player's newest pack before a camera of their own. Nothing in the game uses it.</summary>
public sealed class NewPackStage : Component
{
    /// <summary>The pack that is shown to a player who has not unlocked any yet.</summary>
    private const int FirstPackShown = 2;

    public required PackStage Stage { get; set; }

    /// <summary>It draws into a texture, since an overlay would lie under the dialog's dark layer.</summary>
    public required Camera Camera { get; set; }

    protected override void OnCreate() => Camera.Target = new(Screen.Width, Screen.Height);

    protected override void OnStart()
    {
        var newestPack = Director.Instance.Store.Player.PackIds.LastOrDefault(id => id > 0, FirstPackShown);
        Stage.Show(newestPack).Detach();
    }
}
